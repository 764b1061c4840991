/*
 * Draws the advice card of a result as numbered steps under a title, without the tool's picture.
 */
import { View } from 'react-native'
import type { HealthToolKey } from '~/packages/constants'
import { featureConfigurations, tw } from '~/packages/theme'
import { NumberedSteps } from '../numbered-steps'
import { Base } from './base'
import type { ResultCard } from './result-card'

/**
 * Read once, when the module loads. It softens the badges for the body condition only; the other
 * tools keep the solid colour.
 */
const isSoft = featureConfigurations.healthTools.bodyConditionScore.type === 'type_1'

interface Props {
  card: Extract<ResultCard, { type: 'advice' }>
  tool: HealthToolKey
}

export const Advice = ({ card, tool }: Props) => (
  <Base tool={tool} title={card.title} hideIllustration>
    <View testID="AdviceCard" style={tw`mt-6`}>
      <NumberedSteps
        steps={card.steps}
        badge={`h-10 w-10 ${tool === 'body_condition' && isSoft ? 'bg-btn-primary/15' : 'bg-attention-solid'}`}
      />
    </View>
  </Base>
)
