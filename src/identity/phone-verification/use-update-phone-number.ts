import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useDispatch, useSelector } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { dropScreens, goBack, navigate, startFrom, useGlobalDialog, useIsHere } from '~/packages/navigation'
import { getPhoneCountryCodeByMarket, wasTold } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { messageOfRefusal } from '../api/message-of-refusal'
import type { PhoneForm } from './phone-form'
import { getVerificationRefSelector, setVerificationRef } from './phone-verification-slice'
import { isCodeAwaited, runningCheck } from './running-check'
import {
  useConfirmPinMutation,
  useResendVerificationMutation,
  useStartVerificationMutation,
  useUpdatePhoneAsUnverifiedMutation,
} from './verification-api'

/** Where a new number leads: back to the account, or on in the onboarding. */
export type SuccessTarget = 'Account' | 'AddressCaptureScreen'

const { allowUnverifiedPhoneUpdate } = featureConfigurations

/** The numbering plans are heavy. Where they can't be fetched, the service judges the number alone. */
export const loadNumberingPlans = () => import('libphonenumber-js/min').catch(() => undefined)

export const useUpdatePhoneNumber = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.phone_number_screen' })
  const dispatch = useDispatch()
  const { showAlert } = useGlobalDialog()
  /** Else the owner has begun something else meanwhile, from which no late answer leads them away. */
  const isHere = useIsHere()
  const verificationRef = useSelector(getVerificationRefSelector)
  const [startVerification] = useStartVerificationMutation()
  const [resendVerification] = useResendVerificationMutation()
  const [confirmPin] = useConfirmPinMutation()
  const [updatePhoneAsUnverified] = useUpdatePhoneAsUnverifiedMutation()
  const marketCode = useSelector(getPhoneCountryCodeByMarket)
  const [kept] = useState(runningCheck.read)
  const form = useForm<PhoneForm>({
    defaultValues: {
      countryCode: kept?.countryCode ?? marketCode,
      phoneNumber: kept?.phoneNumber ?? '',
      failedOtp: '',
    },
  })

  const askForCode = (reference: string, phoneNumber: string, target: SuccessTarget) => {
    dispatch(setVerificationRef(reference))
    navigate('PinVerificationScreen', { phoneNumber, onSuccessNavigation: target })
  }

  const leadOn = (target: SuccessTarget) => {
    if (target === 'Account') startFrom('TabNavigator', { screen: 'Account' })
    else navigate(target)
  }

  const tellOfSuccess = () => showAlert({ title: t('success_title'), message: t('success_message') })

  /** Some editions take a number on trust. An empty answer, or none, means that a code must prove it. */
  const isTakenOnTrust = async (phoneNumber: string) =>
    !!allowUnverifiedPhoneUpdate && !!(await updatePhoneAsUnverified({ phoneNumber })).data

  const onSubmitForVerification = (target: SuccessTarget) => async (typed: PhoneForm) => {
    const phoneNumber = typed.countryCode + typed.phoneNumber
    const plans = await loadNumberingPlans()
    const number = plans?.parsePhoneNumberFromString(phoneNumber)
    if (plans && !number?.isValid()) return form.setError('phoneNumber', { message: t('invalid_number') })
    if (await isTakenOnTrust(phoneNumber)) {
      if (isHere()) leadOn(target)
      tellOfSuccess()
      return
    }

    const veto = allowUnverifiedPhoneUpdate ? { veto: true as const } : {}
    const { data, error } = await startVerification({ verificationType: 'phoneNumber', phoneNumber, ...veto })
    if (!data) {
      if (!wasTold(error)) form.setError('phoneNumber', { message: messageOfRefusal(error) ?? t('unsupported_number') })
      return
    }
    const shownNumber = number?.formatInternational() ?? `${typed.countryCode} ${typed.phoneNumber}`
    runningCheck.keep({ ...typed, shownNumber, verificationRef: data.verificationRef, startedAt: Date.now() })
    if (isHere()) askForCode(data.verificationRef, shownNumber, target)
  }

  /** Back to the code, when the application has ended while the owner was looking for it. */
  const resumeCheck = (target: SuccessTarget) => {
    if (kept && !verificationRef && isCodeAwaited(kept, Date.now()))
      askForCode(kept.verificationRef, kept.shownNumber, target)
  }

  /** Gives false when the code could not be checked. */
  const onSubmitPin = async (otp: string[], target: SuccessTarget) => {
    if (!verificationRef) {
      goBack()
      return false
    }
    try {
      await confirmPin({ otp: otp.join(''), verificationRef, allowUnverifiedPhoneUpdate }).unwrap()
    } catch (error) {
      if (wasTold(error)) return false
      form.setError('failedOtp', { type: 'manual', message: t('incorrect_pin') })
      return true
    }
    runningCheck.forget()
    const wasHere = isHere()
    dropScreens(['PinVerificationScreen']) // a used code is nothing to return to
    if (wasHere) leadOn(target)
    tellOfSuccess()
    return true
  }

  /** Gives false when no code was sent. */
  const onResendPin = async () => {
    if (!verificationRef) {
      goBack()
      return false
    }
    const { data, error } = await resendVerification({ verificationRef })
    if (data?.verificationRef) {
      dispatch(setVerificationRef(data.verificationRef))
      runningCheck.renew(data.verificationRef, Date.now())
    }
    return !error
  }

  return { t, form, resumeCheck, onSubmitForVerification, onSubmitPin, onResendPin }
}
