import { useCountry } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'

const { enabled, countries } = featureConfigurations.biometrics

/** Whether the edition lets owners of this market sign in with their face or finger. */
export const useIsBiometricsSupported = () => {
  const { isCountryInList } = useCountry()
  return enabled && (!countries || isCountryInList(countries))
}
