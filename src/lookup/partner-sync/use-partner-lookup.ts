import { Config } from '~/packages/constants'
import { usePartnerLookupMutation } from '../lookup-api'
import type { LookupData } from '../lookup-records'
import { validateEmail } from '../validate-email'

const titles = { email: 'email_title', postalCode: 'postal_code_title' } as const
const KEYBOARD_TYPE = { email: 'email-address', postalCode: 'number-pad' } as const

/** What the insurer can be told to find the owner's pets. */
export type SyncField = keyof typeof titles

/** As the edition lists them: `[{ "postalCode": true }, { "email": false }]`. */
const readRequiredFields = () => {
  const entries = JSON.parse(Config.PARTNER_LOOKUP_FIELDS || '[]') as Partial<Record<SyncField, boolean>>[]
  return entries
    .flatMap(entry => Object.entries(entry).filter(([name, isAsked]) => name in titles && isAsked === true))
    .map(([name]) => name as SyncField)
}

/** Asks the insurer, whose edition this is, for the owner's pets. */
export const usePartnerLookup = () => {
  const [sync, { isError, isLoading, isSuccess, reset }] = usePartnerLookupMutation()

  return {
    lookupPartner: (partnerId: number, data: LookupData) => sync({ partnerId, data }).unwrap(),
    isError,
    isLoading,
    isSuccess,
    reset,
    titles,
    KEYBOARD_TYPE,
    validateEmail,
    requiredFields: readRequiredFields(),
  }
}
