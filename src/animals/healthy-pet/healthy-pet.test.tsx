/*
 * Runs two screens for a healthy pet against a faked service and checks what the owner sees and
 * where a tap leads. The first test lets the service list fail, repairs the answer and retries,
 * then follows "Yes" to the service page. The second mixes good and failing answers and checks
 * which rows remain and in which order, then adds a content card to the store. Both build a fresh
 * store, so no state passes from one to the other except the constants at the top.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import type { HealthToolRecord } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import {
  createMockAnimal,
  createServiceStore,
  fakeService,
  mockUser,
  type Answers,
} from '~/packages/service-access/fixtures'
import { contentCardsReducers, setCards } from '~/src/content-cards'
import { getAnimal, triageReducers } from '~/src/services'
import { HealthyPetQuestionsScreen } from './healthy-pet-questions-screen'
import { HealthyPetRecommendationsScreen } from './healthy-pet-recommendations-screen'

// The tests look for English texts, so the language must be set before a screen is rendered.
beforeAll(() => i18n.changeLanguage('en_GB'))

const bella = createMockAnimal({ id: 7, name: 'Bella' })
const vet = { id: 1, key: 'veterinary', name: 'Veterinarian' }

const createStore = () => createServiceStore({ ...triageReducers, ...contentCardsReducers })

const known: Answers = {
  'GET /api/v2/user': { data: mockUser.USER },
  'GET /api/v2/animals/7': { data: bella },
  'GET /api/v2/service': { data: [vet] },
}

test('services that could not be loaded are asked for again, so that "Yes" leads to a vet', async () => {
  // Spreading makes a copy, so the failure set here and the repair below leave the shared answers
  // untouched.
  const answers: Answers = { ...known, 'GET /api/v2/service': 422 }
  fakeService(answers)
  const store = createStore()
  openScreens(
    [
      { name: 'HealthyPetQuestionsScreen', component: HealthyPetQuestionsScreen },
      ...plainScreens('ServiceDetailsScreen'),
    ],
    [{ name: 'HealthyPetQuestionsScreen', params: { animalId: 7 } }],
    store,
  )
  const retry = await screen.findByTestId('HealthyPetQuestionsRetry')
  // The same object was handed to the fake service, so changing it must come before the click: the
  // retry is then answered with the vet.
  answers['GET /api/v2/service'] = known['GET /api/v2/service']
  fireEvent.click(retry)
  const yes = await screen.findByText('Yes, I want to book a video call')
  // The answered list holds only the veterinary service, so nothing may offer a tick prescription.
  expect(screen.queryByText('I need a tick prescription')).toBeNull()

  fireEvent.click(yes)
  await waitFor(() => expect(openRoutes()).toEqual(['HealthyPetQuestionsScreen', 'ServiceDetailsScreen']))
  // Going to the page isn't enough: the pet must also be in the store, where getAnimal reads it.
  expect(getAnimal(store.getState() as never).name).toBe('Bella')
})

/**
 * Keyed by its own name, so that several tools can be spread into one answer.
 */
const aTool = (tool: HealthToolRecord['tool']) => ({
  [tool]: { tool, title: tool, lastPerformedAt: null, lastResult: null, expiresAt: null },
})

test('a pet gets what there is for it: its other tools first, what failed is left out', async () => {
  const diet = { id: 2, key: 'nutritional_counseling' }
  const other = { id: 3, key: 'deworming', name: 'Deworming', description: 'For outdoor cats' }
  fakeService({
    ...known,
    'GET /api/v2/service': { data: [vet, other, diet] },
    'GET /api/v2/animal-health/7/tools': { ...aTool('body_condition'), ...aTool('dental_assessment_dog') },
    'GET /api/v2/animal-cases/check-ins/animals/7/all-cards': 422,
  })
  const store = createStore()
  openScreens(
    [
      { name: 'HealthyPetRecommendationsScreen', component: HealthyPetRecommendationsScreen },
      ...plainScreens('SeeAllVetTipsScreen'),
    ],
    [{ name: 'HealthyPetRecommendationsScreen', params: { animal: bella } }],
    store,
  )
  await screen.findByText('Dental Exam')
  // A function, so that the labels are read at the moment of the check, in the order of the page.
  const rows = () => screen.getAllByTestId(/-primary-label$/).map(({ textContent }) => textContent)
  // The body condition tool and the vet get no row. "Deworming" shows its own name, while the diet
  // service, which has no name here, takes its label from the translations.
  expect(rows()).toEqual(['Dental Exam', 'Deworming', 'Assess diet and nutrition'])

  const tip = { id: 'tip', title: '', cardDescription: '', created: 1, extras: { 'feed-type': 'vet-tips' } }
  // The card arrives after the first check, so the row for articles has to appear without a new
  // visit. "void" drops the dispatched action, as the callback of act should return nothing or a
  // promise.
  act(() => void store.dispatch(setCards([tip as never])))
  fireEvent.click(await screen.findByText('Articles and tips'))
  await waitFor(() => expect(openRoutes()).toEqual(['HealthyPetRecommendationsScreen', 'SeeAllVetTipsScreen']))
})
