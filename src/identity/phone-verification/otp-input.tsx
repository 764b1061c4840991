/*
 * Draws one text input per digit and leaves the typing to `useOtpInput`, which holds the digits,
 * the focus and the state of the check. A change in a box goes to `handleChange`, and a code that
 * is complete goes on from there to `onSubmit`. An error on the form field `failedOtp` colours the
 * frames and brings up the notice, until the hook calls `clearErrors` at the next change. When the
 * code could not be checked, a button hands in the same digits again.
 */
import { useController, type Control } from 'react-hook-form'
import { TextInput, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { IncorrectPIN } from './incorrect-pin'
import type { PhoneForm } from './phone-form'
import { useOtpInput, type OtpInputOptions } from './use-otp-input'

interface Props extends OtpInputOptions {
  /**
   * Must belong to the same form as `clearErrors`, or a refused code would stay marked while a new
   * one is typed.
   */
  control: Control<PhoneForm>
}

/** The boxes for a code that was sent as a text message. */
export const OtpInput = ({ onSubmit, control, clearErrors }: Props) => {
  const { t } = useTranslation()
  const { error } = useController({ control, name: 'failedOtp' }).fieldState
  const { otp, focusIndex, setFocusIndex, inputRefs, isChecking, isUnchecked, handleChange, startAnew, submitAgain } =
    useOtpInput({ onSubmit, clearErrors })

  const frameOf = (index: number) => {
    const width = index === focusIndex ? 'border-2' : 'border'
    return `${width} ${error ? 'border-warning' : 'border-black-3'}`
  }

  return (
    <View>
      {/* Room for the notice in the largest letters, so that the boxes stay where they are. */}
      <View style={tw`min-h-[52px] pb-2`}>
        <IncorrectPIN toast={!!error} />
        {isChecking && (
          <View style={tw`absolute inset-x-0 top-2`}>
            <LoadingSpinner size={24} alignment="center" />
          </View>
        )}
      </View>
      <View testID="otpInput" style={tw`flex-row justify-center gap-2`}>
        {otp.map((digit, index) => (
          <TextInput
            key={index}
            ref={input => void (inputRefs.current[index] = input)}
            testID={`otp-${index}`}
            accessibilityLabel={`${t('features.identity.phone_number_screen.subtitle')}, ${index + 1}`}
            aria-invalid={!!error}
            value={digit}
            onChangeText={text => handleChange(text, index)}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && startAnew()}
            onFocus={() => setFocusIndex(index)}
            onBlur={() => setFocusIndex(null)}
            // After a whole code the last box still has the focus: a press on it brings no other news.
            onStartShouldSetResponderCapture={() => {
              // With 123456 entered, a 7 typed behind the 6 normally begins a new code. After this
              // press `focusIndex` is 5, so the 7 mends the last box and gives 123457.
              setFocusIndex(index)
              // Claims no touch here, so that the input itself still gets it.
              return false
            }}
            autoFocus={index === 0}
            maxFontSizeMultiplier={1.2}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            style={tw`h-14 min-w-0 max-w-11 flex-1 rounded bg-light text-center font-medium text-h2 text-black-1 ${frameOf(index)}`}
          />
        ))}
      </View>
      {isUnchecked && (
        <Button testID="PinRetryButton" text={t('global.retry')} onPress={submitAgain} extraContainerStyle="mt-6" />
      )}
    </View>
  )
}
