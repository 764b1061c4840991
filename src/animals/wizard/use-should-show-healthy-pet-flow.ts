import { useMemo } from 'react'
import { useRemoteConfigHealthyPetQuestions } from '~/packages/analytics'
import { useCountry } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'

const { enabled, countries } = featureConfigurations.healthyPetFlow

/** Whether the owner of a new pet is asked if it is healthy. */
export const useShouldShowHealthyPetFlow = () => {
  const { isCountryInList } = useCountry()
  const isExperimentEnabled = useRemoteConfigHealthyPetQuestions().experimentValue === 'healthy_pet_question_show'
  const isFeatureSupported = enabled && (!countries || isCountryInList(countries))

  return useMemo(
    () => ({ shouldShowHealthyPetFlow: isExperimentEnabled && enabled, isFeatureSupported, isExperimentEnabled }),
    [isExperimentEnabled, isFeatureSupported],
  )
}
