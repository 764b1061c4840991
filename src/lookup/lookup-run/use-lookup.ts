import { useCallback, useState } from 'react'
import { Config } from '~/packages/constants'
import { isRequestFailure } from '~/packages/service-access'
import { useCheckLookupMutation } from '../lookup-api'
import type { LookupAnswer, LookupData } from '../lookup-records'

export type LookupOutcome =
  | { error: false; data: LookupAnswer | null }
  /** The status is a word where no answer came, and not set where the call itself broke. */
  | { error: true; status?: unknown }

interface Wanted {
  /** That of the edition, if not given. */
  partnerId?: number
  lookupData?: LookupData
}

/** What was left empty is not sent. */
const cleanUpEmptyValues = (lookupData: LookupData): LookupData =>
  Object.fromEntries(
    Object.entries(lookupData).filter(([, value]) => value !== undefined && value !== null && value !== ''),
  )

/** Asks an insurer for the owner's policies. Every way in which that can end is an outcome. */
export const useLookup = (initialValue: boolean | null = null) => {
  const [valid, setValid] = useState(initialValue)
  const [checkLookup, { isLoading }] = useCheckLookupMutation()

  const checkInsurance = useCallback(
    async ({ partnerId = Number(Config.PARTNER_ID), lookupData }: Wanted): Promise<LookupOutcome> => {
      const { data, error } = await checkLookup({ partnerId, data: lookupData && cleanUpEmptyValues(lookupData) })
      setValid(!error)
      if (!error) return { error: false, data }
      return isRequestFailure(error) ? { error: true, status: error.status } : { error: true }
    },
    [checkLookup],
  )

  return { checkInsurance, reset: () => setValid(initialValue), valid, loading: isLoading }
}
