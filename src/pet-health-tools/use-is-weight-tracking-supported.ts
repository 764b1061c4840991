import { useCountry } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'

const { enabled, restrictedCountries } = featureConfigurations.weightTracking

/** Whether the weight tracker takes the place of the pets' own weight, in this edition and market. */
export const useIsWeightTrackingSupported = () => {
  const { isCountryInList } = useCountry()
  return enabled && !isCountryInList(restrictedCountries)
}
