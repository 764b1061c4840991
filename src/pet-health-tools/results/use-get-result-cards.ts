import { useCallback } from 'react'
import type { HealthToolKey } from '~/packages/constants'
import { useCountry, useUserLocale } from '~/packages/service-access'
import type { BodyConditionResult, DentalResult, EvaluatedPet, ResultCard } from './result-card'
import { useGetResultCardsForBodyConditionScore } from './use-get-result-cards-for-body-condition-score'
import { useGetResultCardsForDentalAssessment } from './use-get-result-cards-for-dental-assessment'

interface Evaluated extends Omit<EvaluatedPet, 'countryId'> {
  tool: HealthToolKey
  result: string
}

/** What a tool's result means for the pet, and what the owner can do now. */
export const useGetResultCards = () => {
  const { selectedCountryId: countryId } = useCountry()
  const { locale } = useUserLocale()
  const { getResultCardsForDentalAssessment } = useGetResultCardsForDentalAssessment()
  const { getResultCardsForBodyConditionScore } = useGetResultCardsForBodyConditionScore()

  const getResultCards = useCallback(
    ({ tool, result, ...pet }: Evaluated): ResultCard[] => {
      if (tool === 'weight_tracker') return []
      if (tool === 'body_condition')
        return getResultCardsForBodyConditionScore({ ...pet, result: result as BodyConditionResult, countryId, locale })
      return getResultCardsForDentalAssessment({ ...pet, tool, result: result as DentalResult, countryId })
    },
    [countryId, getResultCardsForBodyConditionScore, getResultCardsForDentalAssessment, locale],
  )
  return { getResultCards }
}
