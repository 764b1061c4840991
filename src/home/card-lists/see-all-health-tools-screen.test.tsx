/*
 * Checks that the retry button of the health tools screen recovers when the pet, its tools or both
 * fail at first. Each case queues the answers for the two requests, opens the screen, presses the
 * button and waits for the list.
 */
import { fireEvent, screen } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openScreens } from '~/packages/navigation/fixtures'
import { userToken } from '~/packages/service-access'
import { createMockAnimal, createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { contentCardsReducers } from '~/src/content-cards'
import { SeeAllHealthToolsScreen } from './see-all-health-tools-screen'

const animalId = 7
const pet = { data: createMockAnimal({ id: animalId, name: 'Biscuit' }) }
const tools = { weight_tracker: { tool: 'weight_tracker', title: 'Weight', lastPerformedAt: null } }

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

// A number stands for a failed answer. In the first case the pet fails once and then loads, while
// the tools have just one answer, so asking for them twice would run the queue dry.
test.each([
  ['the pet', [422, pet], [tools]],
  ['its tools', [pet], [422, tools]],
  ['both', [422, pet], [422, tools]],
])('"Retry" loads what failed: %s', async (_name, pets, lists) => {
  await userToken.set('secret')
  fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    // Every request takes the next answer from its queue, which shift() shortens.
    [`GET /api/v2/animals/${animalId}`]: () => pets.shift(),
    [`GET /api/v2/animal-health/${animalId}/tools`]: () => lists.shift(),
  })
  openScreens(
    [{ name: 'SeeAllHealthToolsScreen', component: SeeAllHealthToolsScreen }],
    [{ name: 'SeeAllHealthToolsScreen', params: { animalId } }],
    createServiceStore(contentCardsReducers),
  )
  fireEvent.click(await screen.findByTestId('SeeAllHealthToolsRetry'))
  expect(await screen.findByTestId('SeeAllHealthToolsScreenFlatList')).toBeTruthy()
})
