import { View } from 'react-native'
import type { HealthToolKey } from '~/packages/constants'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Base } from './base'
import type { ResultCard } from './result-card'

interface Props {
  card: Extract<ResultCard, { type: 'result' }>
  result: string
  tool: HealthToolKey
}

/** What the check has found, and what it means. */
export const Result = ({ card, result, tool }: Props) => (
  <Base
    tool={tool}
    title={card.title}
    result={result}
    illustrationCheck={result === 'healthy'}
    disableIllustrationAnimation
  >
    <View testID="ResultCard" style={tw`mt-2 gap-6`}>
      <Typography type="body" text={card.description} textAlign="center" extraStyle="text-black-1" />
      <View style={tw`gap-2`}>
        {!!card.subtitle && <Typography type="h3" text={card.subtitle} textAlign="center" />}
        <Typography type="body" text={card.explanation} textAlign="center" extraStyle="text-black-1" />
      </View>
    </View>
  </Base>
)
