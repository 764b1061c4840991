import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Confirm, goBack } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, fakeService, type Answers } from '~/packages/service-access/fixtures'
import { INITIAL_STATE, setService } from '~/src/services'
import { aSlotPrice, createBookingStore } from '../booking-fixture'
import { getSlot } from '../booking-slice'
import { ConnectWithOurVetTeamScreen } from './connect-with-our-vet-team-screen'
import { RequestPrescriptionScreen } from './request-prescription-screen'

const JOIN = 'POST /api/v2/queues/appointments/12'
const STATUS = 'GET /api/v2/queues/appointments/12/status'
const LIST = 'GET /api/v2/appointments'
const PETS = 'GET /api/v2/animals'
const PRICE = 'GET /api/v2/payments/price/lowest'

const status = {
  unit: 'business_days',
  estimatedWaitingTime: 1,
  estimatedWaitingTimeRange: { min: 1, max: 2 },
  placementInQueue: 3,
  slotDuration: 10,
}

const open = async (name: 'ConnectWithOurVetTeamScreen' | 'RequestPrescriptionScreen', answers: Answers = {}) => {
  const requests = fakeService({
    [PETS]: { data: [] },
    [LIST]: { data: [] },
    [STATUS]: { data: status },
    [PRICE]: aSlotPrice(),
    [JOIN]: {},
    ...answers,
  })
  const store = await createBookingStore()
  store.dispatch(setService({ ...INITIAL_STATE.service, id: 5, isQueueable: true }))
  openScreens(
    [
      { name: 'ConnectWithOurVetTeamScreen', component: ConnectWithOurVetTeamScreen },
      { name: 'RequestPrescriptionScreen', component: RequestPrescriptionScreen },
      { name: 'Confirm', component: Confirm },
      ...plainScreens('TabNavigator', 'PreparationInstructionsScreen', 'SetPermissions'),
    ],
    ['TabNavigator', name],
    store,
  )
  return { store, joins: () => requests.filter(({ method }) => method === 'POST').length }
}

const press = async (testID: string) => fireEvent.click(await screen.findByTestId(testID))

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

const queued = { data: [{ id: 12, booking: null }] }

test.each([
  ['that succeeds', {}, 1],
  ['whose answers got lost', { [JOIN]: 0, [LIST]: queued }, 3],
  ['that is refused, as the pet is in the queue already', { [JOIN]: 409, [LIST]: queued }, 1],
])('a request to join the queue %s leads on', async (_name, answers, tries) => {
  const { store, joins } = await open('ConnectWithOurVetTeamScreen', answers)
  await press('ConnectWithOurVetTeamButton')
  await press('ConnectWithOurVetTeamButton')
  expect(await screen.findByText('You booked a time')).toBeTruthy()
  await waitFor(() => expect(openRoutes()).toContain('PreparationInstructionsScreen'), { timeout: 5000 })
  expect([joins(), getSlot(store.getState()).id]).toEqual([tries, '0'])
})

test('a request that failed can be made again', async () => {
  const answers: Answers = { [JOIN]: 422 }
  const { joins } = await open('ConnectWithOurVetTeamScreen', answers)
  await press('ConnectWithOurVetTeamButton')
  await press('ConfirmDialogButton')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator', 'ConnectWithOurVetTeamScreen']))
  await press('ConnectWithOurVetTeamButton')
  await waitFor(() => expect(joins()).toBe(2))
})

test('while the request is under way the owner stays, so that nothing is written that no vet would read', async () => {
  let answer = (_answer: object) => {}
  await open('ConnectWithOurVetTeamScreen', { [JOIN]: new Promise(resolve => (answer = resolve)) })
  await press('ConnectWithOurVetTeamButton')
  act(() => goBack())
  expect(openRoutes()).toEqual(['TabNavigator', 'ConnectWithOurVetTeamScreen'])
  answer({})
  await waitFor(() => expect(openRoutes()).toContain('PreparationInstructionsScreen'), { timeout: 5000 })
})

const waiting = { [PETS]: { data: [createMockAnimal({ id: 8, inQueue: { id: 3, queueStatus: status } as never })] } }

test('who waits for a call with another pet can’t join, but can ask for a prescription', async () => {
  const call = await open('ConnectWithOurVetTeamScreen', waiting)
  await waitFor(() => expect(screen.getByTestId('ConnectWithOurVetTeam').textContent).toContain('10 minutes'))
  await press('ConnectWithOurVetTeamButton')
  expect(await screen.findByText('Already waiting for a call')).toBeTruthy()
  expect(call.joins()).toBe(0)
})

test.each([
  ['its price', aSlotPrice(), /Price24 £Confirm/],
  [
    'its price before and after a discount',
    aSlotPrice({ discountAmount: 4.5, amount: 19.5 }),
    /Price24 £To pay19\.50 £Confirm/,
  ],
  ['no price when there is none', 422, /Price-Confirm/],
])('a prescription is asked for with %s', async (_name, price, text) => {
  const { joins } = await open('RequestPrescriptionScreen', { ...waiting, [PRICE]: price })
  await waitFor(() => expect(screen.getByTestId('RequestPrescription').textContent).toMatch(text))
  expect(screen.getByText(/high demand/)).toBeTruthy()
  await press('RequestPrescriptionButton')
  expect(await screen.findByText('Prescription requested')).toBeTruthy()
  expect(joins()).toBe(1)
})
