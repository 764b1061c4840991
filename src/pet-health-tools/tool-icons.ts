import type { HealthToolKey } from '~/packages/constants'
import { colors, featureConfigurations } from '~/packages/theme'

const toolIcon = (icon: string) => ({ icon, size: 24, fill: colors.icon.default })

export const TOOL_ICONS: Record<HealthToolKey, ReturnType<typeof toolIcon>> = {
  body_condition: toolIcon(featureConfigurations.healthTools.animalHealthAssessmentsSection.bodyConditionScore.icon),
  weight_tracker: toolIcon('ScaleIcon'),
  dental_assessment_dog: toolIcon('ToothIcon'),
  dental_assessment_cat: toolIcon('ToothIcon'),
}
