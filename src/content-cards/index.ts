export type {
  CaptionedContentCard,
  ClassicContentCard,
  ContentCard,
  ContentCardFeedType,
  ImageOnlyContentCard,
} from './content-card'
export { ContentCardPrescription } from './content-card-prescription'
export { contentCardsReducers, getContentCards, removeCard, setCards } from './content-cards-slice'
export { useBrazeContentCardClick } from './use-braze-content-card-click'
export { useCardPress } from './use-card-press'
export { useContentCards } from './use-content-cards'
export { arrangeCards, BRAZE_REFETCH_CONTROLLER, useContentCardsBraze } from './use-content-cards-braze'
export { useLogImpressions } from './use-log-impressions'
