import type { MessagingCard } from '~/packages/platform/customer-messaging'

/** Where a card is shown: its extra "feed-type". */
export type ContentCardFeedType = 'special-offers' | 'vet-tips' | 'health-check'

/** A card of the customer-messaging service, with the classes of its colours. */
export interface ContentCard extends MessagingCard {
  /** Stands for a picture that is missing. */
  icon?: string
  twBackgroundColor: string
  twTitleColor: string
  twBodyColor: string
}

export type ClassicContentCard = ContentCard & { type: 'Classic' }
export type CaptionedContentCard = ContentCard & { type: 'Captioned' }
export type ImageOnlyContentCard = ContentCard & { type: 'ImageOnly' }
