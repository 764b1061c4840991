/*
 * Keeps a working copy of the cards beside the store. Blank cards are added to the copy alone,
 * saving writes the whole copy to the store, and removing acts on both.
 */
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { showAlert } from '~/packages/platform/system-alert'
import { BRAZE_REFETCH_CONTROLLER, getContentCards, removeCard, setCards, type ContentCard } from '~/src/content-cards'
import { blankCard } from './blank-card'
import { HARDCODED_CARDS } from './hardcoded-cards'
import { randomId } from './random-id'

/** The cards that are being edited. Home gets them when one is saved. */
export const useCardList = () => {
  const dispatch = useDispatch()
  // The store supplies only the first value; cards that arrive there later don't change this list.
  const [cards, setLocalCards] = useState(useSelector(getContentCards))
  const [isRefetchDisabled, setIsRefetchDisabled] = useState(BRAZE_REFETCH_CONTROLLER.disabled)

  const show = (shown: ContentCard[]) => {
    setLocalCards(shown)
    dispatch(setCards(shown))
  }
  // The controller is a plain object whose changes redraw nothing, so the state mirrors it for the
  // switch.
  const disableRefetch = (isDisabled: boolean) => {
    setIsRefetchDisabled(isDisabled)
    BRAZE_REFETCH_CONTROLLER.disabled = isDisabled
  }

  return {
    cards,
    isRefetchDisabled,
    disableRefetch,
    addHardcodedCards: () => {
      show(HARDCODED_CARDS)
      disableRefetch(true)
      showAlert('Hardcoded cards added')
    },
    addBlankCard: () => setLocalCards([...cards, blankCard(randomId())]),
    save: (saved: ContentCard) => {
      show(cards.map(card => (card.id === saved.id ? saved : card)))
      showAlert('Card saved')
    },
    remove: (id: string) => {
      setLocalCards(cards.filter(card => card.id !== id))
      // For a card that was never saved this changes nothing in the store.
      dispatch(removeCard(id))
      showAlert('Card removed')
    },
  }
}
