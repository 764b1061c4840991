import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm, navigationRef } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { fakeService, type Answers } from '~/packages/service-access/fixtures'
import { INITIAL_STATE, setAppointment, setService } from '~/src/services'
import { createBookingStore } from '../booking-fixture'
import { setFallbackConcernArea } from '../booking-slice'
import { CaseInformationScreen } from './case-information-screen'

jest.mock('~/src/services', () => ({
  ...jest.requireActual<object>('~/src/services'),
  MediaUploadContainer: () => null,
}))

const SAVE = 'PUT /api/v2/appointments/12'

interface Given {
  isQueueable?: boolean
  redirectToSelectSlot?: boolean
  /** The area of concern that was chosen, for this appointment or another one. */
  area?: { appointmentId: number; serviceId: number; triage?: string }
  answers?: Answers
}

const open = async ({ isQueueable = false, redirectToSelectSlot, area, answers }: Given = {}) => {
  const given: Answers = { [SAVE]: {}, '*': { data: [] }, ...answers }
  const requests = fakeService(given)
  const store = await createBookingStore()
  store.dispatch(setService({ ...INITIAL_STATE.service, id: 5, isQueueable }))
  if (area) store.dispatch(setFallbackConcernArea({ key: 'skin', text: 'Skin', ...area }))
  openScreens(
    [
      { name: 'CaseInformation', component: CaseInformationScreen },
      { name: 'Confirm', component: Confirm },
      ...plainScreens(
        'TabNavigator',
        'SelectSlot',
        'ConnectWithOurVetTeamScreen',
        'PreparationInstructionsScreen',
        'SeeAllVetTipsScreen',
      ),
    ],
    ['TabNavigator', { name: 'CaseInformation', params: { redirectToSelectSlot } }],
    store,
  )
  const saved = () =>
    Promise.all(requests.filter(({ method }) => method === 'PUT').map(request => request.clone().json() as unknown))
  return { answers: given, store, saved }
}

const type = (text: string) =>
  fireEvent.change(screen.getByTestId('CaseInformationDescription'), { target: { value: text } })
const isLocked = () => screen.getByTestId('CaseInformationButton').getAttribute('aria-disabled') === 'true'
const press = async () => {
  await waitFor(() => expect(isLocked()).toBe(false))
  fireEvent.click(screen.getByTestId('CaseInformationButton'))
}

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

const description = 'She limps.'

test.each<[string, Given, string, object]>([
  ['a time', {}, 'SelectSlot', { description }],
  ['the queue', { isQueueable: true }, 'ConnectWithOurVetTeamScreen', { description }],
  [
    'the queue of what was chosen before',
    { isQueueable: true, area: { appointmentId: 12, serviceId: 7 } },
    'ConnectWithOurVetTeamScreen',
    { description, serviceId: 7 },
  ],
  [
    'a vet, where the area asks for one',
    { isQueueable: true, area: { appointmentId: 12, serviceId: 7, triage: 'vet' } },
    'SelectSlot',
    { description, serviceId: 7 },
  ],
  [
    'the queue, whatever was chosen for another booking',
    { isQueueable: true, area: { appointmentId: 11, serviceId: 7, triage: 'vet' } },
    'ConnectWithOurVetTeamScreen',
    { description },
  ],
  ['a time after broken questions', { isQueueable: true, redirectToSelectSlot: true }, 'SelectSlot', { description }],
])('a description leads to %s', async (_name, given, route, sent) => {
  const { saved } = await open(given)
  type(description)
  await press()
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'CaseInformation', route]))
  expect(await saved()).toEqual([sent])
})

test('a description that could not be saved keeps the owner, who can try again', async () => {
  const { answers, saved } = await open({ answers: { [SAVE]: 422 } })
  type(description)
  await press()
  fireEvent.click(await screen.findByTestId('ConfirmDialogButton'))
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'CaseInformation']))
  answers[SAVE] = {}
  await press()
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'CaseInformation', 'SelectSlot']))
  expect(await saved()).toEqual([{ description }, { description }])
})

test.each([
  [
    'who has booked already, though the news got lost, is led on',
    'PreparationInstructionsScreen',
    { data: [{ id: 12 }] },
  ],
  ['whose appointment takes no description any more is told', 'Confirm', { data: [] }],
])('an owner %s', async (_name, next, list) => {
  await open({ answers: { [SAVE]: 409, 'GET /api/v2/appointments': list } })
  type(description)
  await press()
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'CaseInformation', next]))
})

test('a description that is saved late opens nothing above what the owner looks at by then', async () => {
  let save = (_answer: object) => {}
  await open({ answers: { [SAVE]: new Promise<object>(resolve => (save = resolve)) } })
  type(description)
  await press()
  act(() => navigationRef.navigate('SeeAllVetTipsScreen'))
  save({})
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(openRoutes()).toEqual(['TabNavigator', 'CaseInformation', 'SeeAllVetTipsScreen'])
})

test('a description takes from one to a thousand characters, and more than blanks', async () => {
  const { saved } = await open()
  type('x'.repeat(1000))
  await waitFor(() => expect(isLocked()).toBe(false))
  type('x'.repeat(1001))
  expect(isLocked()).toBe(true)
  type('   ')
  await press()
  await waitFor(() => expect(isLocked()).toBe(true))
  expect(await saved()).toEqual([])
})

test('what was typed is saved when the owner leaves, on the appointment for which it was typed', async () => {
  const { store, saved } = await open()
  type(description)
  act(() => void store.dispatch(setAppointment({ id: 13 })))
  act(() => navigationRef.goBack())
  await waitFor(async () => expect(await saved()).toEqual([{ description }]))
})
