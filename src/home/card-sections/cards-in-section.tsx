/*
 * Draws the cards of a home section, either one by itself or several in a carousel, and logs which
 * were seen. The first card is logged by an effect when the section mounts, later ones as the
 * carousel reports a new index. While isLoading is set nothing is drawn, but the effects still
 * run.
 */
import { useEffect } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import { useLogImpressions, type ContentCard, type ContentCardFeedType } from '~/src/content-cards'
import { cardOf, type CarouselItem } from '../carousel/carousel-item'
import { CONTENT_CARD_MAP, ContentCardCarousel } from '../carousel/content-card-carousel'

interface SingleProps {
  card: ContentCard
  type: ContentCardFeedType
  isLoading: boolean
}

/** The only card of a section. */
export const SingleCard = ({ card, type, isLoading }: SingleProps) => {
  const { logImpression } = useLogImpressions()
  // Runs again when the card object or the logger changes, not on every render.
  useEffect(() => logImpression(card.id), [card, logImpression])

  if (isLoading) return null
  const CardView = CONTENT_CARD_MAP[type]
  return (
    <Fade delayMs={500} style={tw`px-5`}>
      <CardView card={card} animated={false} />
    </Fade>
  )
}

interface SeveralProps {
  cards: CarouselItem[]
  type: ContentCardFeedType
  /** How analytics names the cards. */
  content: string
  animal?: Animal
  variant?: 'dark' | 'white'
  isLoading: boolean
  testID: string
}

/** Several cards to swipe through. */
export const SeveralCards = ({ cards, content, isLoading, ...carousel }: SeveralProps) => {
  const { logImpression } = useLogImpressions()
  // Undefined when the list is empty or cardOf finds no content card in the first item; the effect
  // then logs nothing.
  const firstCard = cards[0] && cardOf(cards[0])
  useEffect(() => {
    if (firstCard) logImpression(firstCard.id)
  }, [firstCard, logImpression])

  const see = (index: number) => {
    const item = cards[index]
    // The index may point past the end of the list, in which case nothing is reported.
    if (!item) return
    const card = cardOf(item)
    // An item without a content card goes to analytics as 'health_tool' and leaves no impression,
    // for there is no card id to log.
    handleEventTracker('home_content_seen', { content: card ? content : 'health_tool' })
    if (card) logImpression(card.id)
  }

  if (isLoading) return null
  return (
    <Fade delayMs={500}>
      <ContentCardCarousel cards={cards} onIndexChange={see} {...carousel} />
    </Fade>
  )
}
