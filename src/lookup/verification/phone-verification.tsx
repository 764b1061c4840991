/*
 * Shows the number being proven and takes the code sent to it. The hook starts the verification
 * when the screen opens and owns the form, whose control and clearErrors go to the input; a typed
 * code goes through onSubmitPin, which also decides whether to leave the screen.
 */
import { useRoute } from '@react-navigation/native'
import { unbroken, useTranslation } from '~/packages/localisation'
import { formatIntlPhoneNumber } from '~/packages/localisation/phone-numbers'
import type { ScreenRoute } from '~/packages/navigation'
import { StepPage } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { OtpInput } from '~/src/identity'
import { usePhoneNumberVerification } from './use-phone-number-verification'

export const PhoneVerification = () => {
  const { params } = useRoute<ScreenRoute<'PhoneVerification'>>()
  const { t } = useTranslation({ keyPrefix: 'features.lookup.phone_verification' })
  const { control, clearErrors, onResendPin, onSubmitPin, isResendDisabled } = usePhoneNumberVerification(params)
  // A missing number is passed on as an empty string; the hook goes back in that case.
  const number = unbroken(formatIntlPhoneNumber(params.lookupData.mobilePhone ?? ''))

  return (
    <StepPage
      testID="PhoneVerification"
      title={t('title')}
      titleTestID="title"
      buttonProps={{
        type: 'tertiary',
        testID: 'resend',
        text: t('resend'),
        disabled: isResendDisabled,
        onPress: onResendPin,
      }}
    >
      <Typography type="h3" text={number} textAlign="center" extraStyle="mb-4" testID="number" />
      <Typography text={t('subtitle')} textAlign="center" extraStyle="mb-2 text-body text-black-1" testID="subtitle" />
      <OtpInput control={control} clearErrors={clearErrors} onSubmit={onSubmitPin} />
    </StepPage>
  )
}
