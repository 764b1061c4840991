/*
 * Builds nine sample cards when the module loads, each from a blank card, the words for its feed
 * and its own additions. Their ids are fixed numbers, so adding the samples again gives the same
 * cards and not further ones.
 */
import type { ContentCard, ContentCardFeedType } from '~/src/content-cards'
import { SAMPLE_PAGE_URL, samplePictureUrl } from '../samples'
import { blankCard } from './blank-card'

type Sample = Pick<ContentCard, 'image' | 'domain'> & { extras?: Record<string, string> }

/**
 * All samples share this one value, and none is pinned or has a priority, so sorting leaves them
 * in the order of the list.
 */
const created = String(Date.now())

const descriptions: Record<ContentCardFeedType, string> = {
  'special-offers': 'special offer',
  'vet-tips': 'vet tip',
  'health-check': 'health check card',
}

/**
 * The extras are taken out of the sample first; left in `card`, they would replace the merged
 * object at the end and the feed type would be lost.
 */
const sample = (number: number, feed: ContentCardFeedType, { extras, ...card }: Sample): ContentCard => ({
  ...blankCard(`hardcoded-card-${number}`),
  title: `Hardcoded Card ${number}`,
  cardDescription: `This is a hardcoded ${descriptions[feed]}. And this is a test description only, not a real card.`,
  url: SAMPLE_PAGE_URL,
  created,
  extras: { 'feed-type': feed, ...extras },
  ...card,
})

/** Each kind of card: plain, with a button text of its own, and with each extra that the kind reads. */
export const HARDCODED_CARDS: ContentCard[] = [
  sample(1, 'special-offers', {
    image: samplePictureUrl('card-ticks'),
    extras: { 'disclaimer-text': 'This is a disclaimer text.', 'campaign-badge-left': '12%' },
  }),
  sample(2, 'special-offers', { image: samplePictureUrl('card-food'), extras: { 'image-align': 'right' } }),
  sample(3, 'special-offers', { domain: 'Custom CTA', extras: { 'campaign-badge-right': '12%' } }),
  sample(4, 'vet-tips', { image: samplePictureUrl('card-winter') }),
  sample(5, 'vet-tips', { image: samplePictureUrl('card-summer'), extras: { 'author-text': 'Author Text' } }),
  sample(6, 'vet-tips', { image: samplePictureUrl('card-summer'), domain: 'Custom CTA' }),
  sample(7, 'health-check', { image: samplePictureUrl('card-weight') }),
  sample(8, 'health-check', { image: samplePictureUrl('card-teeth') }),
  sample(9, 'health-check', { image: samplePictureUrl('card-new-pet'), domain: 'Custom CTA' }),
]
