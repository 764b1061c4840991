import { useCallback } from 'react'
import { useTranslation } from '~/packages/localisation'
import type { DentalResult, DentalTool, EvaluatedPet, RecommendationOption, ResultCard } from './result-card'
import { DENTAL_GUIDE_LINKS, DENTAL_SHOP_LINKS } from './result-links'

interface Evaluated extends EvaluatedPet {
  tool: DentalTool
  result: DentalResult
}

export const useGetResultCardsForDentalAssessment = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })

  const getResultCardsForDentalAssessment = useCallback(
    ({ tool, result, animal, lastPerformedAt, countryId = 0 }: Evaluated): ResultCard[] => {
      const animalName = animal.name
      const shopLink = DENTAL_SHOP_LINKS[animal.animalType.key]?.[countryId]
      const guideLink = DENTAL_GUIDE_LINKS[animal.animalType.key]?.[countryId]

      const booking: RecommendationOption = {
        key: 'book_consultation_recommendation',
        icon: 'VideocamOnIcon',
        primaryLabel: t(`${tool}.evaluation.recommendations.book_consultation`),
        action: { type: 'book-vet-service', serviceId: 1 },
      }
      const pages: RecommendationOption[] = []
      if (shopLink)
        pages.push({
          key: 'explore_shop_recommendation',
          icon: 'GuideIcon',
          primaryLabel: t(`${tool}.evaluation.recommendations.explore_shop`),
          action: { type: 'open-device-browser', link: shopLink },
        })
      if (guideLink)
        pages.push({
          key: 'read_guide_recommendation',
          icon: 'GuideIcon',
          primaryLabel: t(`${tool}.evaluation.recommendations.read_guide`),
          action: { type: 'open-in-app-browser', link: guideLink },
        })

      return [
        {
          type: 'result',
          header: lastPerformedAt
            ? t(`${tool}.evaluation.headers.result_with_last_performed_at`, { date: lastPerformedAt })
            : t(`${tool}.evaluation.headers.result`),
          title: t(`${tool}.evaluation.${result}.result.title`),
          description: t(`${tool}.evaluation.${result}.result.description`, { animalName }),
          explanation: t(`${tool}.evaluation.${result}.result.explanation`, { animalName }),
        },
        {
          type: 'advice',
          header: t(`${tool}.evaluation.headers.advice`),
          title: t(`${tool}.evaluation.${result}.advice.title`),
          steps: ([1, 2, 3, 4] as const).map(step => t(`${tool}.evaluation.${result}.advice.advice_${step}`)),
        },
        {
          type: 'recommendations',
          header: t(`${tool}.evaluation.headers.recommendations`),
          title: t(`${tool}.evaluation.recommendations.title`),
          // Who should see a vet soon reads that first.
          options: result === 'needs_attention' ? [booking, ...pages] : [...pages, booking],
        },
      ]
    },
    [t],
  )
  return { getResultCardsForDentalAssessment }
}
