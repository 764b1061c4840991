import { handleEventTracker } from '~/packages/analytics'
import type { HealthToolRecord } from '~/packages/constants'
import type { Animal } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { openHealthTool, type QuestionnaireEnd } from '../open-health-tool'
import { CustomHealthToolCardCollapsed } from './custom-health-tool-card-collapsed'
import { CustomHealthToolCardExpanded } from './custom-health-tool-card-expanded'
import { useCustomHealthToolCardTexts } from './use-custom-health-tool-card-texts'

interface Props extends QuestionnaireEnd {
  card: HealthToolRecord
  animal?: Animal
  /** Dark calls the most, so only a tool that was never used is dark. */
  variant?: 'dark' | 'white'
  /** Collapsed it is a row with the last result. */
  layout?: 'expanded' | 'collapsed'
  /** The card fades in when it comes, one after the other in a list. */
  animated?: boolean
  index?: number
}

const isDrawnOnWhite = featureConfigurations.healthTools.bodyConditionScore.type !== 'type_1'

/** One health tool of a pet: it invites to use it, or shows the last result. */
export const CustomHealthToolCard = ({
  card,
  animal,
  variant = 'white',
  layout = 'expanded',
  animated = true,
  index = 0,
  goBackOnFinish,
  closeBtnType,
}: Props) => {
  const { texts, isToolExpired } = useCustomHealthToolCardTexts({ card, animal })
  const isWhite = card.lastPerformedAt !== null || (card.tool === 'body_condition' && isDrawnOnWhite)

  const open = () => {
    handleEventTracker('content_card_click', { card_type: 'health_tool' })
    if (animal) openHealthTool(card, animal.id, { goBackOnFinish, closeBtnType })
  }

  return layout === 'collapsed' ? (
    <CustomHealthToolCardCollapsed
      card={card}
      texts={texts}
      isToolExpired={isToolExpired}
      animated={animated}
      index={index}
      onClick={open}
    />
  ) : (
    <CustomHealthToolCardExpanded
      texts={texts}
      variant={isWhite ? 'white' : variant}
      animated={animated}
      index={index}
      onClick={open}
    />
  )
}
