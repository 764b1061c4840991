/*
 * Picks the screen that follows the permissions and returns a function that goes there. An
 * invitation by an organisation wins over the configured flow where the owner's market allows it;
 * otherwise the flow and the pets decide, with `TabNavigator` as the fallback. The preselected
 * partner is cleared after whichever branch was taken.
 */
import { navigate, startFrom } from '~/packages/navigation'
import { useUser, type Animal } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { useOnboardingFlow } from '../onboarding/use-onboarding-flow'

/** The step of the onboarding after the permissions. `animals` is absent while nobody knows the owner's pets. */
export const usePrePermissionsNavigation = ({ animals }: { animals?: Animal[] }) => {
  const { user } = useUser()
  const { preselectedPartnerId: partnerId, clearPreselectedPartnerId } = useOnboardingFlow()
  const { addAnimalEnabled, membershipsOnboardingEnabledMarkets, onboardingFlow } = featureConfigurations
  // Unknown pets count as a no: `undefined === 0` is false, so an empty list is needed to open the
  // way to the completed account.
  const canNavigateToAccountCompleted = addAnimalEnabled && animals?.length === 0

  const navigateToNextScreen = () => {
    if (partnerId !== null && membershipsOnboardingEnabledMarkets.includes(user.countryId ?? 0)) {
      navigate('AddMembershipSelectedOrganizationScreen', { partnerId, flow: 'sign-up' })
    } else if (onboardingFlow === 'flow_2') {
      navigate('AddMembershipPromptScreen', { canNavigateToAccountCompleted })
    } else if (onboardingFlow === 'flow_1' && canNavigateToAccountCompleted) {
      startFrom('AccountCompletedScreen')
    } else {
      startFrom('TabNavigator')
    }
    clearPreselectedPartnerId()
  }

  return { navigateToNextScreen }
}
