/*
 * Draws a body condition result inside a labelled frame. The feature configuration picks the
 * drawing once, when the module loads: type_1 is a dial with a needle, type_2 a single icon. The
 * result then chooses the dial's colour or the icon, and the words of the label.
 */
import { memo } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { Icon, useReducedMotion } from '~/packages/ui-kit/atoms'
import { IllustrationFrame } from './illustration-frame'
import { ScaleNeedle } from './scale-needle'

// The colours say what the result is, and are the same in every edition.
const SCALE_RESULT_COLORS = {
  default: '#F5D69C',
  underweight: '#FFC300',
  healthy_weight: '#507D2A',
  overweight: '#E73800',
}

/**
 * Needs the same keys as the colours above, because Body looks its icon up by a ScaleResult.
 */
const ILLUSTRATION_ICONS = {
  default: 'BodyConditionDefaultIcon',
  underweight: 'BodyConditionUnderWeightIcon',
  healthy_weight: 'BodyConditionHealthyWeightIcon',
  overweight: 'BodyConditionOverWeightIcon',
}

export type ScaleResult = keyof typeof SCALE_RESULT_COLORS

/**
 * These are all plain values, so the memo around Picture can skip drawing again while none of them
 * changes.
 */
interface PictureProps {
  size: number
  result: ScaleResult
  disableAnimation: boolean
}

/**
 * The needle's box is as large as the dial and sits a fifth of the size lower, which is 32 at a
 * size of 160. The needle rests if the caller asks for it, if the user prefers reduced motion, or
 * in an E2E run.
 */
const Dial = ({ size, result, disableAnimation }: PictureProps) => {
  const isReduced = useReducedMotion()
  const color = SCALE_RESULT_COLORS[result]
  return (
    <View>
      <Icon icon="DashboardWithoutNeedleIcon" size={size} fill={color} />
      <View style={[tw`absolute`, { top: size / 5 }]}>
        <ScaleNeedle size={size} color={color} disableAnimation={disableAnimation || isReduced || !!Config.E2E} />
      </View>
    </View>
  )
}

const Body = ({ size, result }: PictureProps) => <Icon icon={ILLUSTRATION_ICONS[result]} size={size} fill="none" />

/** Of the body condition: a dial in some editions, a pet seen from above in others. */
const Picture = memo({ type_1: Dial, type_2: Body }[featureConfigurations.healthTools.bodyConditionScore.type])

interface Props extends Partial<PictureProps> {
  style?: StyleProp<ViewStyle>
}

export const ScaleIllustration = ({ size = 138, result = 'default', disableAnimation = false, style }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  // Puts into words what the colour or icon shows; without a result it names the assessment
  // instead.
  const label =
    result === 'default'
      ? t('body_condition.home_card.assessment_type')
      : t(`animal_health_assessments_section.body_condition.last_result.${result}`)
  return (
    <IllustrationFrame label={label} style={style} testID="ScaleIllustration">
      <Picture size={size} result={result} disableAnimation={disableAnimation} />
    </IllustrationFrame>
  )
}
