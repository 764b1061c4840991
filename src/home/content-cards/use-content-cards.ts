import { useMemo } from 'react'
import type { Animal } from '~/packages/service-access'
import type { ContentCardFeedType } from './content-card'
import { sortByPriorityAndPinned } from './sort-by-priority-and-pinned'
import { isForAnimal } from './targeting'
import { useContentCardsBraze } from './use-content-cards-braze'

/** The cards by their kind, all of them and those that are meant for the pet. */
export const useContentCards = (animal?: Animal) => {
  const { cards, refetchCards } = useContentCardsBraze()

  const feeds = useMemo(() => {
    const sorted = cards.toSorted(sortByPriorityAndPinned)
    const feedOf = (type: ContentCardFeedType) => sorted.filter(({ extras }) => extras?.['feed-type'] === type)
    return {
      specialOfferCards: feedOf('special-offers'),
      vetTipsCards: feedOf('vet-tips'),
      healthCheckCards: feedOf('health-check'),
    }
  }, [cards])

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
