export { checkUserAuth } from './card-lists/check-user-auth'
export type {
  CaptionedContentCard,
  ClassicContentCard,
  ContentCard,
  ContentCardFeedType,
  ImageOnlyContentCard,
} from './content-cards/content-card'
export { ContentCardPrescription } from './content-cards/content-card-prescription'
export { contentCardsReducers, getContentCards, removeCard, setCards } from './content-cards/content-cards-slice'
export { useBrazeContentCardClick } from './content-cards/use-braze-content-card-click'
export { useCardPress } from './content-cards/use-card-press'
export { useContentCards } from './content-cards/use-content-cards'
export { BRAZE_REFETCH_CONTROLLER, useContentCardsBraze } from './content-cards/use-content-cards-braze'
export { useLogImpressions } from './content-cards/use-log-impressions'
export { HomeRoutes, HomeScreen } from './home-routes'
