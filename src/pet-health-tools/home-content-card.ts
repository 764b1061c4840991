import type { HealthToolRecord } from '~/packages/constants'
import type { ContentCard } from '~/src/content-cards'

/** A hint of the customer-messaging service. */
export interface BrazeHomeContentCard {
  type: 'from_braze'
  card: ContentCard
}

/** A health tool that the pet should use. */
export interface CustomToolContentCard {
  type: 'custom'
  tool: HealthToolRecord
}

/** What stands among the health checks on Home. */
export type HomeContentCard = BrazeHomeContentCard | CustomToolContentCard
