/*
 * Sends the reference and code from the link to the service as soon as the dialog opens, and shows
 * a spinner until the answer is there. Success turns the spinner into a thank-you that closes by
 * itself after SUCCESS_MS; an error closes the dialog and raises a general alert instead.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { DialogType, useDialog, useGlobalDialog } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useVerifyEmailMutation } from '../phone-verification/verification-api'

const SUCCESS_MS = 1500

export interface EmailVerificationParams {
  verificationRef: string
  otp: string
  /** 1 for the address of an insurance policy. */
  isPolicyHolder?: number
}

/** Confirms an address with what the link in the message holds. */
export const EmailVerificationSuccessScreen = () => {
  const { t } = useTranslation()
  const { params, close } = useDialog<EmailVerificationParams>(DialogType.Alert)
  const { showAlert } = useGlobalDialog()
  const [verifyEmail, { isSuccess, isError }] = useVerifyEmailMutation()

  useEffect(() => {
    // A link may lack a part, whatever the type says; an empty text is then sent in its place.
    const { verificationRef = '', otp = '', isPolicyHolder } = params
    // The link carries a number and the request a boolean: 1 becomes true, 0 or undefined becomes
    // false.
    void verifyEmail({ verificationRef, otp, isPolicyHolder: isPolicyHolder === 1 })
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once: a link works only once
  }, [])

  useEffect(() => {
    if (isError) {
      // This dialog goes first, so that the alert lies directly on the screen below.
      close()
      showAlert({ title: t('global.error_boundary.header') })
    }
    if (!isSuccess) return
    const timer = setTimeout(close, SUCCESS_MS)
    // Stops the timer when the dialog is gone earlier, so close isn't called late.
    return () => clearTimeout(timer)
  }, [isSuccess, isError, close, showAlert, t])

  if (!isSuccess)
    return (
      <View style={tw`flex-1 bg-backdrop`}>
        <LoadingSpinner fullScreen />
      </View>
    )
  return (
    <Dialog
      testID="EmailVerificationSuccess"
      title={t('features.identity.dialogs.verify_email_success.title')}
      message={t('features.identity.dialogs.verify_email_success.message')}
    />
  )
}
