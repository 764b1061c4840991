/*
 * Runs the service details page with the real routes and a store, against a fake service that
 * answers by method and path. `openPage` sets up the answers, the pet and the sign-in, and opens
 * the page above the tab navigator. `pressBook` waits until the page can be booked and presses the
 * button. The tests then look at the routes that are open and at the pets for which appointments
 * were asked, where Bella is 7 and Tom is 8.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm, navigationRef } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { userToken } from '~/packages/service-access'
import { fakeService, type Answers } from '~/packages/service-access/fixtures'
import { aPrice, aService, bella, createServicesStore, knownPets, tom } from '../services-fixture'
import { ServicesRoutes } from '../services-routes'
import { getAppointment, INITIAL_STATE, setAnimal } from '../triage-slice'

beforeAll(() => i18n.changeLanguage('en_GB'))

const APPOINTMENTS = 'POST /api/v2/appointments'
/**
 * These paths contain 40, the id that `openPage` gives to each new appointment, so the two must be
 * changed together. The question is a short text, which is why a successful booking ends on
 * `FreeTextInputScreen`.
 */
const journey: Answers = {
  'GET /api/v2/triage/40/exists': { triageVersion: 3 },
  'GET /api/v2/triage/appointment/40/journey': { payload: { checkpoints: [] } },
  'POST /api/v2/triage/start': { node: { type: 'short_text', key: 'What is wrong?', reference: 'q1' } },
}

const openPage = async (answers: Answers, params: object = {}, { pet = bella, isSignedIn = true } = {}) => {
  // Later entries win, so a test replaces just the answers it names. Passing 422 for
  // `APPOINTMENTS`, for example, takes the place of the appointment with id 40.
  const known: Answers = { ...knownPets, [APPOINTMENTS]: { data: { id: 40 } }, ...journey, ...answers }
  const requests = fakeService(known)
  const store = await createServicesStore(pet)
  if (!isSignedIn) await userToken.reset()
  openScreens(
    [
      ...plainScreens('TabNavigator', 'WelcomeScreen', 'FreeTextInputScreen', 'AnimalOverviewScreen'),
      ...ServicesRoutes,
      { name: 'Confirm', component: Confirm },
    ],
    ['TabNavigator', { name: 'ServiceDetailsScreen', params: { serviceId: 1, ...params } }],
    store,
  )
  // Reads the requests anew on each call and gives the pets' ids in the order of sending. A result
  // of [7, 8] means one appointment for Bella, then one for Tom.
  const created = () =>
    requests
      .filter(({ method, url }) => method === 'POST' && url.includes('/appointments?'))
      .map(({ url }) => Number(new URL(url).searchParams.get('animalId')))
  // `answers` is the same object that the fake service was given, so a test can change an answer
  // while the page is open.
  return { store, answers: known, created }
}

const pressBook = async () => {
  await waitFor(() =>
    expect(screen.getByTestId('ServiceDetailsScreenBookButton').getAttribute('aria-disabled')).toBeNull(),
  )
  await act(() => Promise.resolve()) // a button learns after it was drawn that it can be pressed
  fireEvent.click(screen.getByTestId('ServiceDetailsScreenBookButton'))
}

test('another pet gets its own appointment and price, and "Book" leads to the first question', async () => {
  const { store, answers, created } = await openPage({})
  await waitFor(() => expect(screen.getByTestId('ServiceDetailsScreenPrice').textContent).toBe('£24'))
  // The appointment is asked for as soon as the page is open, before anyone presses "Book".
  await waitFor(() => expect(created()).toEqual([7]))

  // The answer has to change before the pet does, because the new pet sets off the next price
  // request.
  answers['GET /api/v2/payments/price/lowest'] = aPrice({ amount: 99.5 })
  act(() => void store.dispatch(setAnimal(tom)))
  await waitFor(() => expect(screen.getByTestId('ServiceDetailsScreenPrice').textContent).toBe('£99.50'))
  expect(screen.getByTestId('ServiceDetailsScreenPetName').textContent).toContain('Tom')

  await pressBook()
  await waitFor(() => expect(openRoutes()).toEqual(['FreeTextInputScreen']))
  // Still two requests: "Book" used the appointment that was already made for Tom and did not ask
  // for a third.
  expect(created()).toEqual([7, 8])
  expect(getAppointment(store.getState()).id).toBe(40)
})

test('an appointment that could not be made is asked for again by "Book" before the owner is sent away', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { created } = await openPage({ [APPOINTMENTS]: 422 })
  await pressBook()
  fireEvent.click(await screen.findByTestId('ConfirmDialogButton'))
  // The first 7 comes from opening the page and the second from pressing "Book". Only after both
  // have failed does the dialog appear whose button leads home.
  expect(created()).toEqual([7, 7])
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
})

test('a link opens the service for the default pet', async () => {
  // With the initial animal in the store no pet has been chosen yet, so the page has to find one
  // itself and settles on Tom.
  const { created } = await openPage({}, { countryId: '826' }, { pet: INITIAL_STATE.animal })
  await waitFor(() => expect(created()).toEqual([8]))
  expect(screen.getByTestId('ServiceDetailsScreenPetName').textContent).toContain('Tom')
})

test('a page that a link opens waits a moment for the price, not for ever', async () => {
  // The fake clock must be in place before the page opens, or the page's own timer would run on
  // the real one.
  jest.useFakeTimers()
  const never = new Promise(() => {})
  await openPage({ 'GET /api/v2/payments/price/lowest': never }, { countryId: '826' }, { pet: INITIAL_STATE.animal })
  // The price never arrives. After 3 seconds the page is still waiting, and after 5 in all it is
  // shown without one, so the limit lies between the two.
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(screen.queryByTestId('ServiceDetailsScreenPetName')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.getByTestId('ServiceDetailsScreenPetName').textContent).toContain('Tom')
  jest.useRealTimers()
})

test('a link to a service that is not for the pet leads home', async () => {
  await openPage({ 'GET /api/v2/service': { data: [aService({ key: 'dentistry' })] } }, { countryId: '826' })
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
})

test('who is signed out signs in first, and finds the page afterwards', async () => {
  await openPage({}, { countryId: '826' }, { isSignedIn: false })
  await waitFor(() => expect(openRoutes()).toEqual(['WelcomeScreen']))
  // The redirect carries service 1 and country 826, the same values the page was opened with, so
  // that signing in can lead back to it.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ deeplinkRedirect: 'quilmar://services/1/826' })
})

test.each([
  ['with all details', bella, 'PetDetailsDialog', 'ConfirmButton', ['TabNavigator', 'ServiceDetailsScreen']],
  [
    'without a known gender',
    { ...bella, gender: { value: 'u', name: 'Unknown' } },
    'PetDetailsMoreInfoDialog',
    'UpdateButton',
    ['TabNavigator', 'ServiceDetailsScreen', 'AnimalOverviewScreen'],
  ],
])('medicine for a pet %s is booked only once its details are right', async (_name, pet, dialog, button, routes) => {
  const medicine = { data: aService({ key: 'prescription_drugs' }) }
  // The pet is given both to the store and as the service's answer, so that fetching it again does
  // not bring back the details this case leaves out.
  await openPage({ 'GET /api/v2/service/1': medicine, 'GET /api/v2/animals/7': { data: pet } }, {}, { pet })
  await pressBook()
  expect(await screen.findByTestId(dialog)).toBeTruthy()
  // For the complete pet this press comes before the box is ticked, so the page must stay where it
  // is. For the other it opens the profile, and the case ends there.
  fireEvent.click(screen.getByTestId(button))
  expect(openRoutes()).toEqual(routes)
  if (button === 'UpdateButton') return

  fireEvent.click(screen.getByRole('checkbox'))
  fireEvent.click(screen.getByTestId(button))
  await waitFor(() => expect(openRoutes()).toEqual(['FreeTextInputScreen']))
})

test('medicine that was confirmed for one pet is not confirmed for another', async () => {
  const medicine = { data: aService({ key: 'prescription_drugs' }) }
  const isConfirmed = () => screen.getByRole('checkbox').getAttribute('aria-checked')
  const { store } = await openPage({ 'GET /api/v2/service/1': medicine })
  await pressBook()
  fireEvent.click(await screen.findByRole('checkbox'))
  expect(isConfirmed()).toBe('true')

  fireEvent.click(screen.getByTestId('CancelButton'))
  act(() => void store.dispatch(setAnimal(tom)))
  // Tom's dialog is mounted anew because the screen uses the pet's id as its key. Without that
  // key, Bella's tick would still be set here.
  await pressBook()
  await waitFor(() => expect(isConfirmed()).toBe('false'))
})
