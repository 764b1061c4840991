import type { HealthToolKey } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { badge } from './recommendation-list-item'

const toolIcons: Record<HealthToolKey, string> = {
  body_condition: 'WeightAssessmentIconFill',
  weight_tracker: 'WeightTrackerIconFill',
  dental_assessment_dog: 'DentalAssessmentIconFill',
  dental_assessment_cat: 'DentalAssessmentIconFill',
}

interface Props {
  healthToolType: HealthToolKey
  animalName: string
  onPress: () => void
}

/** A health tool among the ideas for a healthy pet. */
export const HealthToolsRecommendationListItem = ({ healthToolType, animalName, onPress }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  return (
    <ListItemAction
      testID="HealthToolsRecommendationListItem"
      primaryLabel={t(`${healthToolType}.home_card.assessment_type`)}
      secondaryLabel={t(`${healthToolType}.home_card.description`, { petName: animalName })}
      {...badge(toolIcons[healthToolType])}
      onPress={onPress}
    />
  )
}
