/*
 * Opens the vet tips list in a test navigator with a store of its own and checks two things: that
 * the empty text gives way to the list when cards reach the store, and that a visitor without a
 * token ends up on the welcome screen.
 */
import { act, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore } from '~/packages/service-access/fixtures'
import { userToken } from '~/packages/service-access'
import { arrangeCards, contentCardsReducers, setCards } from '~/src/content-cards'
import { SeeAllVetTipsScreen } from './see-all-screens'

const tip = (id: string) => ({
  id,
  type: 'Classic' as const,
  title: `Tip ${id}`,
  cardDescription: '',
  pinned: false,
  created: 0,
  extras: { 'feed-type': 'vet-tips', 'animal-type': 'cat' },
})

const open = () => {
  const store = createServiceStore(contentCardsReducers)
  const screens = [{ name: 'SeeAllVetTipsScreen' as const, component: SeeAllVetTipsScreen }]
  // WelcomeScreen is registered as a plain screen so that the redirect has somewhere to land.
  openScreens([...screens, ...plainScreens('WelcomeScreen')], ['SeeAllVetTipsScreen'], store)
  return store
}

beforeAll(() => i18n.changeLanguage('en_GB'))
// The token outlives a single test; left in place, it would sign in the visitor of the last one.
afterEach(() => userToken.reset())

test('a list without cards says so, and fills as soon as some arrive', async () => {
  await userToken.set('a token')
  const store = open()
  expect((await screen.findByTestId('SeeAllVetTipsScreenNotAvailableState')).textContent).toMatch(/check back soon/)
  // Dispatched inside act so that React has redrawn before the next check.
  act(() => void store.dispatch(setCards(arrangeCards([tip('1'), tip('2')]))))
  expect(await screen.findByTestId('SeeAllVetTipsScreenList')).toBeTruthy()
  expect(openRoutes()).toEqual(['SeeAllVetTipsScreen'])
})

test('whoever is not signed in is led to the sign-in', async () => {
  open()
  await waitFor(() => expect(openRoutes()).toEqual(['WelcomeScreen']))
})
