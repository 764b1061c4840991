import { useCallback } from 'react'
import { SE_COUNTRY_ID } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { getAnimalTypeName } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import type { BodyConditionResult, EvaluatedPet, RecommendationOption, ResultCard } from './result-card'
import { FOOD_LINK, GUIDE_LINKS_BY_COUNTRY_ID, GUIDE_LINKS_BY_LOCALE } from './result-links'

const { guideLinksFilter } = featureConfigurations.healthTools.bodyConditionScore

interface Evaluated extends EvaluatedPet {
  result: BodyConditionResult
  locale: string
}

export const useGetResultCardsForBodyConditionScore = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.body_condition.evaluation' })

  const getResultCardsForBodyConditionScore = useCallback(
    ({ result, animal, lastPerformedAt, countryId = 0, locale }: Evaluated): ResultCard[] => {
      const animalName = animal.name
      const animalType = getAnimalTypeName(countryId, animal.animalType.name)

      const adviceFor = {
        underweight: () => [
          t('underweight.advice.small_frequent_meals_advice'),
          t('underweight.advice.track_weight_advice'),
          t('underweight.advice.book_consultation_advice'),
        ],
        healthy_weight: () => [],
        overweight: () => [
          t('overweight.advice.control_feed_advice'),
          t('overweight.advice.encourage_activity_advice', { animalType }),
          t('overweight.advice.track_weight_advice', { animalType }),
          t('overweight.advice.book_consultation_advice', { animalType }),
        ],
      }

      const options: RecommendationOption[] = []
      const guideLink =
        guideLinksFilter === 'by_country_id'
          ? GUIDE_LINKS_BY_COUNTRY_ID[result][countryId]
          : GUIDE_LINKS_BY_LOCALE[result][locale]
      if (guideLink)
        options.push({
          key: 'read_guide_recommendation',
          icon: 'GuideIcon',
          primaryLabel: t('recommendations.read_guide_recommendation', { animalType }),
          action: { type: 'open-in-app-browser', link: guideLink },
        })
      options.push({
        key: 'record_weight_recommendation',
        icon: 'ScaleIcon',
        primaryLabel: t('recommendations.record_weight_recommendation', { animalType }),
        action: { type: 'record-weight' },
      })
      if (countryId === SE_COUNTRY_ID)
        options.push({
          key: 'explore_food_recommendation',
          icon: 'FoodRangeIcon',
          primaryLabel: t('recommendations.explore_food_recommendation'),
          action: { type: 'open-device-browser', link: FOOD_LINK },
        })
      options.push({
        key: 'book_consultation_recommendation',
        icon: 'VideocamOnIcon',
        primaryLabel: t('recommendations.book_consultation_recommendation'),
        action: { type: 'book-vet-service', serviceId: 1 },
      })

      const cards: ResultCard[] = [
        {
          type: 'result',
          header: lastPerformedAt
            ? t('headers.result_with_last_performed_at', { date: lastPerformedAt })
            : t('headers.result'),
          title:
            result === 'healthy_weight'
              ? t('healthy_weight.result.title', { animalName })
              : t(`${result}.result.title`),
          description: t(`${result}.result.description`, { animalName }),
          subtitle: t(`${result}.result.subtitle`),
          explanation: t(`${result}.result.explanation`),
        },
      ]
      if (result !== 'healthy_weight')
        cards.push({
          type: 'advice',
          header: t('headers.advice'),
          title: t(`${result}.advice.title`),
          steps: adviceFor[result](),
        })
      cards.push({
        type: 'recommendations',
        header: t('headers.recommendations'),
        title: t('recommendations.title'),
        options,
      })
      return cards
    },
    [t],
  )
  return { getResultCardsForBodyConditionScore }
}
