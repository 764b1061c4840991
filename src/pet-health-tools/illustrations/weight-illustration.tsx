/*
 * Draws the weight tracker's icon in a labelled frame. It takes no result, so only the colour and
 * size vary, and the label names the assessment. The size has no default here.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { Icon } from '~/packages/ui-kit/atoms'
import { IllustrationFrame } from './illustration-frame'

interface Props {
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

export const WeightIllustration = ({ size, color = '#FFAA91', style }: Props) => {
  const { t } = useTranslation()
  return (
    <IllustrationFrame
      label={t('features.animal_health.weight_tracker.home_card.assessment_type')}
      style={style}
      testID="WeightIllustration"
    >
      <Icon icon="ScaleIcon" size={size} fill={color} />
    </IllustrationFrame>
  )
}
