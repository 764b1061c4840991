import { memo } from 'react'
import type { FieldValues } from 'react-hook-form'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, TextInput, Typography, type TextInputProps } from '../atoms'

interface Props<Values extends FieldValues> extends Omit<TextInputProps<Values>, 'rules'> {
  isRequired?: boolean
  /** A longer text can be typed, but makes the form invalid. */
  maxLength?: number
  matchPattern?: (value: string) => boolean
  title?: string
  /** Stands at the right of the title, never alone. */
  label?: string
  icon?: string
  isDisabled?: boolean
}

const Field = <Values extends FieldValues = FieldValues>({
  isRequired = false,
  maxLength,
  matchPattern,
  title,
  label,
  icon,
  isDisabled = false,
  accessibilityLabel,
  ...input
}: Props<Values>) => (
  <View pointerEvents={isDisabled ? 'none' : 'auto'} style={tw`${isDisabled ? 'opacity-30' : ''}`}>
    <FieldHeader title={title} label={label} icon={icon} />
    <TextInput
      editable={!isDisabled}
      accessibilityLabel={title || accessibilityLabel}
      rules={{ required: isRequired, maxLength, ...(matchPattern && { validate: { matchPattern } }) }}
      {...input}
    />
  </View>
)

/** A text field of a form with a title and rules. */
export const TextField = memo(Field) as typeof Field

/** The line over a field. */
export const FieldHeader = ({ title, label, icon }: Pick<Props<FieldValues>, 'title' | 'label' | 'icon'>) => (
  <View style={tw`flex-row justify-between`}>
    {!!title && <Typography type="primary" text={title} />}
    <View style={tw`flex-row`}>
      {!!label && !!title && <Typography text={label} />}
      {!!icon && (
        <View style={tw`ml-2`}>
          <Icon icon={icon} size={16} fill={colors.icon.default} />
        </View>
      )}
    </View>
  </View>
)
