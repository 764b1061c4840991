/*
 * Supplies the empty card on which new cards and the samples are built.
 */
import type { ContentCard } from '~/src/content-cards'

export const blankCard = (id: string): ContentCard => ({
  id,
  type: 'Classic',
  title: '',
  cardDescription: '',
  pinned: false,
  created: '',
  twBackgroundColor: '',
  twTitleColor: '',
  twBodyColor: '',
  extras: {},
})
