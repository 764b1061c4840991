/*
 * Draws a tooth in a labelled frame, with the result choosing its colour and the words of the
 * label. withCheck swaps the icon only and leaves the label as it is.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { Icon } from '~/packages/ui-kit/atoms'
import { IllustrationFrame } from './illustration-frame'

const TOOTH_RESULT_COLORS = {
  default: '#BDDAF2',
  early_signs: '#FFC300',
  healthy: '#507D2A',
  needs_attention: '#E73800',
}

export type ToothResult = keyof typeof TOOTH_RESULT_COLORS

interface Props {
  size?: number
  result?: ToothResult
  withCheck?: boolean
  style?: StyleProp<ViewStyle>
}

export const ToothIllustration = ({ size = 138, result = 'default', withCheck = false, style }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  // The dog's texts serve for cats as well, since the component isn't told the kind of pet and the
  // cards use it for both.
  const label =
    result === 'default'
      ? t('dental_assessment_dog.home_card.assessment_type')
      : t(`animal_health_assessments_section.dental_assessment_dog.last_result.${result}`)
  return (
    <IllustrationFrame label={label} style={style} testID="ToothIllustration">
      <Icon
        icon={withCheck ? 'BigToothWithCheckIcon' : 'BigToothIcon'}
        size={size}
        fill={TOOTH_RESULT_COLORS[result]}
      />
    </IllustrationFrame>
  )
}
