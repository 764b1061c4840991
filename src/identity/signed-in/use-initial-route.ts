import { useLazyGetAnimalListQuery, type WithinTime } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { findOnboardingRoute, type OwnerProfile } from './initial-route'

/** Names the onboarding step that comes before the normal start screen. */
export const useInitialRoute = () => {
  const [loadPets] = useLazyGetAnimalListQuery()

  return {
    getInitialRoute: (profile: OwnerProfile, withinTime: WithinTime = request => request) =>
      findOnboardingRoute(featureConfigurations.onboardingFlow, profile, () => withinTime(loadPets().unwrap())),
  }
}
