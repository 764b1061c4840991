/*
 * Has a code sent to the phone number on mount, lets it be sent again, and confirms what the owner
 * types. All of it hangs on one verification reference: without it, both resending and submitting
 * go back a screen. After a confirmed code InsuranceLookup replaces this screen and gets the same
 * params.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useForm } from 'react-hook-form'
import { useTranslation } from '~/packages/localisation'
import { dropScreens, goBack, useGlobalDialog, useIsOpen, type ScreenRoute } from '~/packages/navigation'
import { wasTold } from '~/packages/service-access'
import {
  useConfirmPinMutation,
  useResendVerificationMutation,
  useStartVerificationMutation,
  type PhoneForm,
} from '~/src/identity'
import { useResend } from './use-resend'

/** Proves the number in the lookup data with a code, which also makes it the number of the account. */
export const usePhoneNumberVerification = (params: ScreenRoute<'PhoneVerification'>['params']) => {
  const phoneNumber = params.lookupData.mobilePhone
  const { t } = useTranslation({ keyPrefix: 'features.lookup.phone_verification' })
  const { showAlert } = useGlobalDialog()
  const isOpen = useIsOpen()
  const [startVerification, { data: started }] = useStartVerificationMutation()
  const [resendVerification] = useResendVerificationMutation()
  const [confirmPin] = useConfirmPinMutation()
  const [renewedRef, setRenewedRef] = useState<string>()
  // A renewed reference wins over the first: after 'one' from the start and 'two' from a resend
  // marked refUpdated, codes are confirmed against 'two'.
  const verificationRef = renewedRef ?? started?.verificationRef
  const { control, clearErrors, setError } = useForm<PhoneForm>()

  const showFailure = (error: unknown, title: string, message: string) => {
    if (!wasTold(error) && isOpen()) showAlert({ title, message })
  }

  const onStartVerification = async () => {
    if (!phoneNumber) return goBack()
    const { error } = await startVerification({ verificationType: 'phoneNumber', phoneNumber })
    if (error) showFailure(error, t('failed_title'), t('failed_message'))
  }
  const start = useEffectEvent(onStartVerification)
  useEffect(() => void start(), [])

  const { resend: onResendPin, isResendDisabled } = useResend(async () => {
    if (!verificationRef) return goBack()
    const { data, error } = await resendVerification({ verificationRef })
    if (error) showFailure(error, t('failed_resend_title'), t('failed_resend_message'))
    else if (data?.refUpdated && data.verificationRef) setRenewedRef(data.verificationRef)
    // Runs after a failed resend too, so the mark of a wrong code goes either way.
    clearErrors()
  })

  /** Gives false when the code could not be checked. */
  const onSubmitPin = async (otp: string[]) => {
    if (!verificationRef) {
      goBack()
      return false
    }
    const { error } = await confirmPin({ otp: otp.join(''), verificationRef })
    // A refused code counts as checked: it marks the input through failedOtp and gives true. Only
    // a missing reference or an error that wasTold accepts gives false.
    if (error) {
      if (wasTold(error)) return false
      setError('failedOtp', { type: 'manual' })
      showFailure(error, t('failed_title'), t('wrong_otp'))
      return true
    }
    // The service has taken the code by now; an owner who left meanwhile is just not moved to
    // another screen.
    if (!isOpen()) return true
    // A used code is nothing to return to.
    dropScreens(['PhoneVerification'], { name: 'InsuranceLookup', params })
    // Comes after the change of screens, so that the alert lies above InsuranceLookup.
    showAlert({ title: t('success_title'), message: t('success_message') })
    return true
  }

  return { control, clearErrors, onStartVerification, onResendPin, onSubmitPin, isResendDisabled }
}
