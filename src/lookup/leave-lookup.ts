import { dropScreens, type ScreenName, type ScreenTarget } from '~/packages/navigation'

/** The way to an insurer, which is over as a whole. */
export const LOOKUP_FLOW_SCREEN_NAMES: ScreenName[] = [
  'InsureAnimalScreen',
  'InsuranceDetailsScreen',
  'SelectInsurance',
  'InsuranceLookup',
  'LookupForm',
  'AnimalHolder',
  'InvitePolicyHolder',
  'SetupBankId',
  'AuthenticateBankId',
  'EmailVerification',
  'PhoneVerification',
  'PartnerLookupForm',
]

/** Ends the way to an insurer: back to where it began, or on to the next screen. */
export const leaveLookup = (next?: ScreenTarget) => dropScreens(LOOKUP_FLOW_SCREEN_NAMES, next)
