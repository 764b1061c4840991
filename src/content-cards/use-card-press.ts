import { handleEventTracker } from '~/packages/analytics'
import type { ContentCard } from './content-card'
import { useBrazeContentCardClick } from './use-braze-content-card-click'

/** A press on a card or on its button. */
export const useCardPress = (card: ContentCard, cardType: string) => {
  const { handleBrazeContentCardClick } = useBrazeContentCardClick(card)
  return () => {
    handleEventTracker('content_card_click', { card_type: cardType })
    handleBrazeContentCardClick()
  }
}
