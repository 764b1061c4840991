/** What an insurer may need to know of the policy holder. */
export type IdentityField = 'dateOfBirth' | 'email' | 'firstName' | 'lastName' | 'mobilePhone' | 'postalCode' | 'ssn'

export interface InsurancePartner {
  id: number
  /** `partner_id` is the `id` above. */
  insurance: { id: number; partner_id: number; name: string; logoUrl: string }
  discounts?: unknown[]
  /** It can be asked for policies. */
  hasActiveIntegration?: boolean
  /** What it needs for that, in the order in which owners are asked. */
  validationAttributes?: Partial<Record<IdentityField, boolean>>
  /** Otherwise: whether it is linked by the number of the policy, and what such a number looks like. */
  policyNumberRequired?: boolean
  policyNumberRegex?: string
  displayInQuilmar?: boolean
}

/** Who holds the policy. `dateOfBirth` is "YYYY-MM-DD", `mobilePhone` has its calling code. */
export type LookupData = Partial<Record<IdentityField | 'countryCode', string>>

/** One insured animal, as its insurer knows it. */
export interface InsuredAnimalPolicy {
  id: number
  uid: string
  name: string
  type: string
  breed: string
  birthDate: string
  /** "m" or "f"; anything else is not given. */
  gender: string
  neutered: boolean | null
  policyNumber: string
}

/** Without animals the insurer has linked the policy itself. */
export interface LookupAnswer {
  animals?: InsuredAnimalPolicy[]
}

export interface PartnerValidationResult {
  approved: boolean
  /** The owner must say which of these, even if there are none, is the pet's. */
  policies?: InsuredAnimalPolicy[]
  /** The insurer that they are from. */
  partnerId?: number
  /** Why it is not approved. */
  message?: string
}

/** What a policy pays for, by the key of the service. */
export type PolicyCoverage = Record<string, { title?: string; unlimited?: boolean; maxUsage?: number } | undefined>

/** What the service already knows of the policy holder. */
export type PolicyValidationData = Partial<
  Record<'first_name' | 'last_name' | 'email' | 'phone_number' | 'dob', string | null>
>
