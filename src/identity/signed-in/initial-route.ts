import { featureConfigurations } from '~/packages/theme'

export interface OwnerProfile {
  /** Where the caller leads when nothing is missing. */
  currentInitialRoute: string
  userFirstName?: string
  userLastName?: string
  userPhoneNumber?: string
  userAddress?: string
  userCity?: string
  userPostalCode?: string
  userProvince?: string
}

type OnboardingRoute = 'AccountCompletionScreen' | 'AddPhoneNumberScreen' | 'AddressCaptureScreen' | 'PartnerLookupForm'

interface InsuredPet {
  insuranceCompany?: { name: string } | null
}

const lacksName = ({ userFirstName, userLastName }: OwnerProfile) => !userFirstName || !userLastName

const lacksAddress = ({ userAddress, userCity, userPostalCode, userProvince }: OwnerProfile) =>
  !userAddress || !userCity || !userPostalCode || !userProvince

/** The onboarding step that an owner still has to take, if any. Only the insurer's edition asks for the pets. */
export const findOnboardingRoute = async (
  flow: typeof featureConfigurations.onboardingFlow,
  profile: OwnerProfile,
  loadPets: () => Promise<InsuredPet[]>,
): Promise<OnboardingRoute | undefined> => {
  const leadsToTabs = profile.currentInitialRoute === 'TabNavigator'

  if (flow === 'flow_3') {
    const pets = await loadPets()
    const isInsured = pets.some(pet => pet.insuranceCompany?.name.toLowerCase().includes('grelland'))
    return isInsured ? undefined : 'PartnerLookupForm'
  }
  if (!leadsToTabs) return undefined
  if (lacksName(profile)) return 'AccountCompletionScreen'
  if (flow === 'flow_1') return undefined
  if (!profile.userPhoneNumber) return 'AddPhoneNumberScreen'
  return lacksAddress(profile) ? 'AddressCaptureScreen' : undefined
}
