import { memo } from 'react'
import type { FieldValues } from 'react-hook-form'
import { Platform, View, type TextInput as NativeTextInput } from 'react-native'
import type { Ref } from 'react'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { FIELD_FRAME, Icon, LoadingSpinner, TextInput, type TextInputProps } from '../atoms'

interface Props<Values extends FieldValues> extends Omit<TextInputProps<Values>, 'rules' | 'ref'> {
  /** A spinner takes the place of the magnifier. */
  isLoading?: boolean
  disableLeftIcon?: boolean
  /** Shows the cross, which needs `onCancelPress` too. */
  enableCancel?: boolean
  onCancelPress?: () => void
  rightIconSize?: number
  isDisabled?: boolean
  inputRef?: Ref<NativeTextInput>
}

const Field = <Values extends FieldValues = FieldValues>({
  testID = '',
  isLoading = false,
  disableLeftIcon = false,
  enableCancel = false,
  onCancelPress,
  rightIconSize = 24,
  isDisabled = false,
  inputRef,
  ...input
}: Props<Values>) => {
  const { t } = useTranslation()
  return (
    <View
      testID={testID}
      pointerEvents={isDisabled ? 'none' : 'auto'}
      style={tw`mt-2 ${FIELD_FRAME} flex-row items-center px-2 ${isDisabled ? 'opacity-30' : ''}`}
    >
      {!disableLeftIcon && (
        <View style={tw`w-6`}>
          {isLoading ? (
            <LoadingSpinner size={20} fill={colors.black[3]} testID={`${testID}-loadingIndicator`} />
          ) : (
            <Icon icon="SearchIcon" size={24} fill={colors.black[2]} testID={`${testID}-searchIcon`} />
          )}
        </View>
      )}
      <TextInput
        ref={inputRef}
        testID={`${testID}-textInput`}
        autoCorrect={Platform.OS !== 'ios'}
        editable={!isDisabled}
        styleOverride="h-full min-w-0 flex-1 pl-1 text-black-1"
        {...input}
      />
      {enableCancel && onCancelPress && (
        <Icon
          icon="CancelIcon"
          size={rightIconSize}
          fill={colors.black[3]}
          handlePress={onCancelPress}
          accessibilityRole="button"
          accessibilityLabel={t('global.remove')}
          testID={`${testID}-cancelIcon`}
        />
      )}
    </View>
  )
}

/** The search field over a list of results. */
export const LookupField = memo(Field) as typeof Field
