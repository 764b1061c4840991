import { useCountry } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { PetHealthToolsRoutes } from './pet-health-tools-routes'

const { enabled, restrictedCountries } = featureConfigurations.weightTracking

/** Whether the weight tracker takes the place of the pets' own weight, in this edition and market. */
export const useIsWeightTrackingSupported = () => {
  const { isCountryInList } = useCountry()
  const hasTracker = PetHealthToolsRoutes.some(({ name }) => name === 'AnimalWeightTrackerScreen')
  return hasTracker && enabled && !isCountryInList(restrictedCountries)
}
