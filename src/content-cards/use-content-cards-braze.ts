import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { customerMessaging, type MessagingCard } from '~/packages/platform/customer-messaging'
import type { ContentCard } from './content-card'
import { getContentCards, setCards } from './content-cards-slice'
import { newestFirst } from './created'
import { extractColorsFromExtras } from './extract-colors-from-extras'

/** While it is disabled, cards that arrive are dropped: those of the developer menu stay. */
export const BRAZE_REFETCH_CONTROLLER = { disabled: false }

/** Pinned cards stand before all others. */
export const arrangeCards = (cards: MessagingCard[]): ContentCard[] =>
  cards
    .toSorted((one, other) => Number(other.pinned) - Number(one.pinned) || newestFirst(one, other))
    .map(card => ({ ...card, ...extractColorsFromExtras(card) }))

/** The owner's cards. They are asked for when the screen opens, and follow the service while it is open. */
export const useContentCardsBraze = () => {
  const dispatch = useDispatch()
  const cards = useSelector(getContentCards)

  useEffect(() => {
    const end = customerMessaging.onCards(arrived => {
      if (!BRAZE_REFETCH_CONTROLLER.disabled) dispatch(setCards(arrangeCards(arrived)))
    })
    customerMessaging.refreshCards()
    return end
  }, [dispatch])

  /** Ends as soon as the service has been asked; the cards arrive later. */
  const refetchCards = useCallback(() => {
    customerMessaging.refreshCards()
    return Promise.resolve()
  }, [])
  return { cards, refetchCards }
}
