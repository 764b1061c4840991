import { useRef } from 'react'
import { Pressable, View, type TextInput, type TextInputProps } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, SizedTextInput, Typography } from '../atoms'
import { SizedText } from '../atoms/typography/sized-text'
import type { IconDescriptor } from './icon-descriptor'
import { byRowState } from './row-state'

interface Props extends Omit<TextInputProps, 'style'> {
  label?: string
  icon?: IconDescriptor
  /** Stands right after the value, such as a unit. */
  suffix?: string
  error?: boolean
  disabled?: boolean
  /** The row's; the field has one of its own. */
  testID?: string
  inputTestID?: string
}

/** A row with a text field of one line. */
export const ListItemInput = ({
  label,
  icon,
  suffix = '',
  error = false,
  disabled = false,
  testID,
  inputTestID,
  ...props
}: Props) => {
  const input = useRef<TextInput>(null)
  const inState = byRowState({ isDisabled: disabled, isWarning: error })
  const iconColor = (usual?: string) => inState<string | undefined>(colors.disabled, colors.warning, usual)
  const valueStyle = tw`text-right text-input font-regular ${inState('text-disabled', 'text-warning', 'text-typography-primary')}`

  return (
    // The field speaks for the whole row, so the row is no control of its own.
    <Pressable
      testID={testID}
      accessible={false}
      focusable={false}
      disabled={disabled}
      onPress={() => input.current?.focus()}
      style={tw`min-h-11 flex-1 flex-row items-center justify-between py-2.5`}
    >
      <View style={tw`shrink flex-row items-center`}>
        {icon && (
          <View style={tw`pl-1 pr-3`}>
            <Icon {...icon} fill={iconColor(icon.fill)} />
          </View>
        )}
        <Typography type="primary" text={label} disabled={disabled} warning={error} />
      </View>
      <View style={tw`flex-1 flex-row items-center`}>
        <SizedTextInput
          ref={input}
          testID={inputTestID}
          aria-label={label}
          aria-invalid={error}
          editable={!disabled}
          style={{ ...tw`my-2 min-w-0 flex-1 py-0 pl-6`, ...valueStyle }}
          {...props}
        />
        {!!suffix && <SizedText style={{ ...tw`ml-1`, ...valueStyle }}>{suffix}</SizedText>}
        <View style={tw`ml-2`}>
          <Icon icon="EditIcon" size={24} fill={iconColor(colors.icon.default)} />
        </View>
      </View>
    </Pressable>
  )
}
