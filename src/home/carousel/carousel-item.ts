import type { ContentCard } from '~/src/content-cards'
import type { HomeContentCard } from '~/src/pet-health-tools'

export type CarouselItem = ContentCard | HomeContentCard

/** The messaging service's card, unless a health tool stands there. */
export const cardOf = (item: CarouselItem) =>
  item.type === 'custom' ? undefined : item.type === 'from_braze' ? item.card : item
