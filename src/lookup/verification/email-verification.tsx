/*
 * Shows the waiting page for an e-mail address that is to be proven. The hook starts the
 * verification, polls for the result and moves on by itself; this screen only offers to send the
 * e-mail again or to leave it for later.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { StepPage } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useEmailVerification } from './use-email-verification'

/** The way on is the link in the e-mail, so no button is primary. */
export const EmailVerification = () => {
  const { animalId, lookupData, isPolicyHolder } = useRoute<ScreenRoute<'EmailVerification'>>().params
  const navigation = useNavigation()
  const { t } = useTranslation({ keyPrefix: 'features.lookup.email_verification' })
  const { isLoading, verificationData, onResendVerificationEmail, isResendDisabled } = useEmailVerification(
    lookupData.email,
    isPolicyHolder,
  )

  if (isLoading) return <LoadingSpinner fullScreen />
  const sendAgain = {
    type: 'secondary',
    testID: 'SendEmailAgain',
    text: t('send_again'),
    disabled: isResendDisabled,
    onPress: onResendVerificationEmail,
  } as const
  const verifyLater = {
    type: 'tertiary',
    testID: 'VerifyEmailLater',
    text: t('verify_later'),
    // This screen stays below the one opened, so coming back takes up the checking again.
    onPress: () => navigation.navigate('AnimalCreatedScreen', { animalId }),
  } as const
  // Without a reference there is nothing to send again, so verifying later becomes the only
  // button.
  return (
    <StepPage
      testID="EmailVerification"
      title={t('title')}
      text={`${t('info', { emailAddress: lookupData.email ?? '' })}\n${t('other_info')}`}
      {...(verificationData?.verificationRef
        ? { buttonProps: sendAgain, secondButtonProps: verifyLater }
        : { buttonProps: verifyLater })}
    />
  )
}
