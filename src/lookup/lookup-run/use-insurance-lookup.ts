import { useRoute } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { dropScreens, useIsOpen, useVisitEffect, type ScreenName, type ScreenRoute } from '~/packages/navigation'
import { leadOn } from './lead-on'
import { useLookup, type LookupOutcome } from './use-lookup'

/** So long the owner reads what came of it. */
const READING_MS = 2500

/** Each of them would lead to the lookup again by itself, or with one press. */
const STEPS_TO_THE_LOOKUP: ScreenName[] = [
  'InsuranceLookup',
  'LookupForm',
  'EmailVerification',
  'PhoneVerification',
  'SetupBankId',
  'AuthenticateBankId',
]

/** The insurer was not even asked. A dialog above all screens says why. */
const wasNotAsked = (outcome: LookupOutcome) =>
  outcome.error && (outcome.status === 'FETCH_ERROR' || outcome.status === 401 || Number(outcome.status) >= 500)

/** Asks the insurer whenever the screen is opened or returned to, and leads on from there. */
export const useInsuranceLookup = () => {
  const { partnerId, animalId, lookupData } = useRoute<ScreenRoute<'InsuranceLookup'>>().params
  const isOpen = useIsOpen()
  const { checkInsurance } = useLookup()
  const [outcome, setOutcome] = useState<LookupOutcome>()
  const latestRun = useRef(0)

  useVisitEffect(
    useCallback(() => {
      const thisRun = ++latestRun.current
      setOutcome(undefined)
      void checkInsurance({ partnerId, lookupData }).then(result => {
        if (thisRun !== latestRun.current || !isOpen()) return
        if (wasNotAsked(result)) dropScreens(STEPS_TO_THE_LOOKUP)
        else setOutcome(result)
      })
    }, [checkInsurance, isOpen, lookupData, partnerId]),
  )

  useVisitEffect(
    useCallback(() => {
      if (!outcome) return
      const timer = setTimeout(() => leadOn(outcome, { animalId, partnerId }), READING_MS)
      return () => clearTimeout(timer)
    }, [animalId, outcome, partnerId]),
  )

  return { partnerId, outcome }
}
