/** The account of the signed-in owner, as the service keeps it. */
export interface User {
  id: number
  uuid: string
  countryId: number
  /** The state or province; empty when there is none. */
  usStateId: string
  firstName: string
  lastName: string
  displayName: string
  email: string
  emailVerified: boolean
  /** With a leading "+". */
  phone: string
  phoneNumber?: { countryCode: string; number: string; e164: string }
  phoneVerified: boolean
  address: string
  addressLineTwo: string
  city: string
  postalCode: string
  timezone?: string
}
