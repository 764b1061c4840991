/*
 * Splits the stored cards into three lists by feed type and narrows each of them to one pet. Texts
 * are resolved and the cards sorted before the split, so every list keeps that order. A card with
 * another feed type, or with none, appears in no list.
 */
import { useMemo } from 'react'
import { textOrItsKey, useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import type { ContentCard, ContentCardFeedType } from './content-card'
import { sortByPriorityAndPinned } from './sort-by-priority-and-pinned'
import { isForAnimal } from './targeting'
import { useContentCardsBraze } from './use-content-cards-braze'

const withTexts = (card: ContentCard): ContentCard => ({
  ...card,
  title: textOrItsKey(card.title),
  cardDescription: textOrItsKey(card.cardDescription),
  domain: card.domain && textOrItsKey(card.domain),
})

/** The cards by their kind, all of them and those that are meant for the pet. */
export const useContentCards = (animal?: Animal) => {
  const { cards, refetchCards } = useContentCardsBraze()

  const { t } = useTranslation() // another one for each language
  const feeds = useMemo(() => {
    const sorted = cards.map(withTexts).toSorted(sortByPriorityAndPinned)
    const feedOf = (type: ContentCardFeedType) => sorted.filter(({ extras }) => extras?.['feed-type'] === type)
    return {
      specialOfferCards: feedOf('special-offers'),
      vetTipsCards: feedOf('vet-tips'),
      healthCheckCards: feedOf('health-check'),
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the texts of the cards follow the language
  }, [cards, t])

  // The fields are taken out so that the memo depends on them and not on the animal object: a new
  // object with the same field values causes no new filtering. Without an animal all three are
  // undefined, and every card fits.
  const { animalType, birthdate, breeds } = animal ?? {}
  const targeted = useMemo(() => {
    const fits = (card: (typeof cards)[number]) => isForAnimal(card, { animalType, birthdate, breeds })
    return {
      targetedSpecialOfferCards: feeds.specialOfferCards.filter(fits),
      targetedVetTipsCards: feeds.vetTipsCards.filter(fits),
      targetedHealthCheckCards: feeds.healthCheckCards.filter(fits),
    }
  }, [feeds, animalType, birthdate, breeds])

  return { ...feeds, ...targeted, refetchCards }
}
