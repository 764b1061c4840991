/*
 * Shows the number that a code was sent to, takes the code and offers another message. The number
 * and the screen to open afterwards come from the parameters of the route. Sending and checking
 * are left to `useUpdatePhoneNumber`, whose form carries the error of a refused code to
 * `OtpInput`.
 */
import { useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { unbroken } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { COLUMN, KeyboardAvoiding, StepIntro } from '~/packages/ui-kit'
import { OtpInput } from './otp-input'
import { ResendCode } from './resend-code'
import { useUpdatePhoneNumber } from './use-update-phone-number'

export const PinVerificationScreen = () => {
  const { phoneNumber, onSuccessNavigation } = useRoute<ScreenRoute<'PinVerificationScreen'>>().params
  const { t, form, onSubmitPin, onResendPin } = useUpdatePhoneNumber()

  const resend = () => {
    // Called without a name, this clears the errors of the whole form, so the refusal of the old
    // code is gone before a new one is asked for.
    form.clearErrors()
    // `ResendCode` waits for this answer: on false it ends its countdown and offers the button
    // again.
    return onResendPin()
  }

  return (
    <KeyboardAvoiding style={tw`flex-1 bg-main`}>
      <ScrollView contentContainerStyle={tw`${COLUMN} gap-6 px-6 pb-6`} keyboardShouldPersistTaps="handled">
        <View style={tw`gap-2`}>
          <StepIntro
            titleTestID="PinSentText"
            title={t('pin_sent', { number: unbroken(phoneNumber) })}
            text={t('subtitle')}
          />
          <OtpInput
            control={form.control}
            clearErrors={form.clearErrors}
            onSubmit={otp => onSubmitPin(otp, onSuccessNavigation)}
          />
        </View>
        <ResendCode onPress={resend} />
      </ScrollView>
    </KeyboardAvoiding>
  )
}
