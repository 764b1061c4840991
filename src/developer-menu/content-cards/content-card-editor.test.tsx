/*
 * Drives the card editor through its real route and a store that holds only the cards, then
 * compares what the store contains. The tests show which edits stay on the screen and which reach
 * the store, and that adding the samples switches off updates from the service.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, screen, within } from '@testing-library/react'
import { openScreens } from '~/packages/navigation/fixtures'
import { BRAZE_REFETCH_CONTROLLER, contentCardsReducers, setCards, type ContentCard } from '~/src/content-cards'
import { DeveloperMenuRoutes } from '../developer-menu-routes'

const card = (id: string, extras?: Record<string, string>) => ({ id, title: id, created: '5', extras }) as ContentCard

/**
 * The store is filled before the screen opens, because the editor copies the cards on its first
 * render. The function returned reads the store anew at each call.
 */
const open = async (...cards: ContentCard[]) => {
  const store = configureStore({ reducer: contentCardsReducers })
  store.dispatch(setCards(cards))
  openScreens(DeveloperMenuRoutes, ['DeveloperMenuAddBrazeContentCards'], store)
  await screen.findByTestId('AddHardcodedCards')
  await act(() => Promise.resolve())
  return () => store.getState().contentCards.cards
}

const editor = (position: number) => within(screen.getAllByTestId(/^EditableCard_/)[position]!)
const press = (name: string, position = 0) => {
  fireEvent.click(editor(position).getByRole('button', { name }))
  document.querySelector('dialog')?.remove()
}

test('the samples take the place of all cards, and the service no longer replaces them', async () => {
  const cards = await open(card('offer'))
  fireEvent.click(screen.getByTestId('AddHardcodedCards'))
  expect(cards().map(({ id }) => id)).toEqual(Array.from({ length: 9 }, (_, index) => `hardcoded-card-${index + 1}`))
  expect(BRAZE_REFETCH_CONTROLLER.disabled).toBe(true)
  expect(screen.getByRole('switch', { name: 'Disable Braze Refetch', checked: true })).toBeTruthy()
})

test('of two extras with one key the lower one is saved, and both are deleted together', async () => {
  const cards = await open(card('offer', { 'feed-type': 'vet-tips' }))
  // The new row is added below the existing one, hence index 1 in the next two lines.
  press('Add new key-value pair')
  fireEvent.change(editor(0).getAllByLabelText('Key')[1]!, { target: { value: 'feed-type' } })
  fireEvent.change(editor(0).getAllByLabelText('Value')[1]!, { target: { value: 'special-offers' } })
  press('Save')
  expect(cards()).toEqual([expect.objectContaining({ created: '5', extras: { 'feed-type': 'special-offers' } })])

  // Deleting goes by key, so pressing the button of the first row removes the second one too.
  fireEvent.click(editor(0).getAllByRole('button', { name: 'Delete feed-type' })[0]!)
  press('Save')
  expect(cards()[0]?.extras).toEqual({})
})

test('new cards reach the store with the first one that is saved', async () => {
  const cards = await open(card('offer'))
  fireEvent.click(screen.getByTestId('AddNewCard'))
  fireEvent.click(screen.getByTestId('AddNewCard'))
  // The third editor is a blank card that was never saved, so the store still has its one card.
  press('Remove', 2)
  expect(cards()).toHaveLength(1)

  fireEvent.click(screen.getByTestId('AddNewCard'))
  press('Save', 1)
  // The saved card gets the current time, while the other blank card goes along with its empty
  // date.
  expect(cards().map(({ created }) => created)).toEqual(['5', expect.any(Number), ''])
})
