import type { User } from '~/packages/service-access'

export interface LookupFormValues {
  firstName: string
  lastName: string
  email: string
  /** Without its calling code. */
  phoneNumber: string
  /** "+44" where the owner has chosen it, "44" where it was known. */
  countryCode: string
  postalCode: string
  dateOfBirth?: Date
  ssn: string
  policyNumber: string
}

/** Until somebody else may be the policy holder, it is the owner. */
export const startingValues = (user: Partial<User>, isPolicyHolder?: boolean): LookupFormValues => {
  const known = isPolicyHolder === undefined ? user : {}
  return {
    firstName: known.firstName ?? '',
    lastName: known.lastName ?? '',
    email: known.email ?? '',
    phoneNumber: known.phoneNumber?.number ?? '',
    countryCode: known.phoneNumber?.countryCode ?? '',
    postalCode: '',
    dateOfBirth: undefined,
    ssn: '',
    policyNumber: '',
  }
}
