/*
 * Starts the verification on mount, keeps the reference the service answers with, and polls with
 * it while the screen is visited. Once an answer says verified, InsuranceLookup replaces this
 * screen and gets the same route params. Resending uses that reference too, so it depends on a
 * start that succeeded.
 */
import { useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import {
  dropScreens,
  goBack,
  useGlobalDialog,
  useIsOpen,
  useVisitEffect,
  type ScreenRoute,
} from '~/packages/navigation'
import { wasTold } from '~/packages/service-access'
import {
  useLazyCheckVerificationQuery,
  useResendVerificationMutation,
  useStartVerificationMutation,
} from '~/src/identity'
import { useResend } from './use-resend'

const CHECK_AGAIN_MS = 4000

/** Proves an e-mail address: the owner follows the link in an e-mail, and this side asks whether that has happened. */
export const useEmailVerification = (email?: string, isPolicyHolder = true) => {
  const { params } = useRoute<ScreenRoute<'EmailVerification'>>()
  const { t } = useTranslation({ keyPrefix: 'features.lookup.email_verification' })
  const { showAlert } = useGlobalDialog()
  const isOpen = useIsOpen()
  // Zero means no polling in RTK Query.
  const [pollingInterval, setPollingInterval] = useState(0)
  const [startVerification, { data: verificationData, isLoading, isUninitialized }] = useStartVerificationMutation()
  const [resendVerification] = useResendVerificationMutation()
  const [checkVerification, { data: verificationStatus }] = useLazyCheckVerificationQuery({ pollingInterval })
  const verificationRef = verificationData?.verificationRef

  const showFailure = (error: unknown) => {
    // A failure that arrives after the screen was left stays silent.
    if (!wasTold(error) && isOpen()) showAlert({ title: t('failed_title'), message: t('failed_message') })
  }

  const onStartVerification = async () => {
    if (!email) return goBack()
    const { error } = await startVerification({ email, verificationType: 'email', isPolicyHolder })
    if (error) showFailure(error)
  }
  const start = useEffectEvent(onStartVerification)
  // Thanks to the effect event the list can stay empty: the start is requested on mount and not
  // again when the email changes.
  useEffect(() => void start(), [])

  useVisitEffect(
    useCallback(() => {
      // The reference arrives only after the start, and as a dependency it makes this effect run
      // again then. Asking at once spares the owner the first four seconds; the cleanup stops the
      // polling when another screen opens.
      if (!verificationRef) return
      void checkVerification(verificationRef)
      setPollingInterval(CHECK_AGAIN_MS)
      return () => setPollingInterval(0)
    }, [checkVerification, verificationRef]),
  )

  const isVerified = verificationStatus?.isVerified === true
  const leadOn = useEffectEvent(() => dropScreens(['EmailVerification'], { name: 'InsuranceLookup', params }))
  // Depends on the boolean, so further polls that answer verified don't lead on twice.
  useEffect(() => {
    if (isVerified) leadOn()
  }, [isVerified])

  const { resend: onResendVerificationEmail, isResendDisabled } = useResend(async () => {
    if (!verificationRef) return goBack()
    const { error } = await resendVerification({ verificationRef, isPolicyHolder })
    if (error) showFailure(error)
    else if (isOpen()) showAlert({ title: t('resend_title'), message: t('resend_message') })
  })

  // isUninitialized covers the first render, before the effect has sent the start request.
  return {
    isLoading: isLoading || isUninitialized,
    verificationData,
    verificationStatus,
    onStartVerification,
    onResendVerificationEmail,
    isResendDisabled,
  }
}
