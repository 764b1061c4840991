import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { animalsApi, getApiBaseUrl, quilmarApi } from '~/packages/service-access'
import { createMockAnimal, fakeService, type Answers } from '~/packages/service-access/fixtures'
import { setAnimal } from '~/src/services'
import { createBookingStore } from '../booking-fixture'
import { bookingPromoCodeActions } from '../booking-promo-code-slice'
import { readPaymentWebMessage } from './payment-web-message'
import { SingleConsultationPaymentScreen } from './single-consultation-payment-screen'

const HOLD = 'GET /api/v2/appointments/12/reservation'
const LIST = 'GET /api/v2/appointments'
const PETS = 'GET /api/v2/animals'
const CHECKOUT = 'POST /api/v2/payments/psp/appointment/12/checkout'
const PAGE = 'https://pay.invalid'

const complete = (id: unknown) => ({ type: 'PaymentComplete', payload: { appointment_id: id } })
const booked = { data: [{ id: 12, booking: null }] }
const BELOW = ['SelectSlot', 'BookingDetails']
const HERE = [...BELOW, 'SingleConsultationPaymentScreen']
const DONE = [...BELOW, 'PreparationInstructionsScreen']

const open = async (answers: Answers = {}) => {
  const given: Answers = {
    'GET /api/v2/payments/psp/826/config': { key: 'stripe', name: 'Stripe' },
    [CHECKOUT]: { checkoutUrl: `${PAGE}/1` },
    [LIST]: { data: [] },
    ...answers,
  }
  const requests = fakeService(given)
  const store = await createBookingStore()
  store.dispatch(bookingPromoCodeActions.setAppliedPromoCodeIdentifier('HALF'))
  openScreens(
    [
      ...plainScreens('SelectSlot', 'BookingDetails', 'PreparationInstructionsScreen'),
      { name: 'SingleConsultationPaymentScreen', component: SingleConsultationPaymentScreen },
    ],
    ['SelectSlot', 'BookingDetails', 'SingleConsultationPaymentScreen'],
    store,
  )
  const sentTo = (request: string) =>
    requests.filter(({ method, url }) => `${method} ${new URL(url).pathname}` === request)
  return { answers: given, sentTo, store }
}

const passSeconds = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

const post = async (message: unknown, origin = PAGE) => {
  const { contentWindow } = screen.getByTestId<HTMLIFrameElement>('SingleConsultationWebView')
  const data = typeof message === 'string' ? message : JSON.stringify(message)
  act(() => void dispatchEvent(new MessageEvent('message', { data, origin, source: contentWindow })))
  await passSeconds(0.1)
}

const isExpired = () => screen.queryByTestId('ReservationExpiredDialog') !== null

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation() // the test's browser says that it loads no frames
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test.each([
  ['not json', undefined],
  ['null', undefined],
  ['{"type":"PaymentComplete"}', undefined],
  ['{"type":"token","payload":{}}', undefined],
  ['{"type":"navigateBack"}', { type: 'navigateBack' }],
  ['{"type":"PaymentError","payload":{"errorCode":"X"}}', { type: 'PaymentError', payload: { errorCode: 'X' } }],
])('the page says %s', (text, message) => {
  expect(readPaymentWebMessage(text)).toEqual(message)
})

test.each([
  ['the payment', complete(12), PAGE, DONE],
  ['the payment, from the service’s own page', complete(12), new URL(getApiBaseUrl()).origin, DONE],
  ['the payment, from somebody else', complete(12), 'https://pay.invalid.evil.invalid', HERE],
  ['another payment', complete('12'), PAGE, HERE],
  ['that the owner goes back', { type: 'navigateBack' }, PAGE, BELOW],
])('a page that tells of %s', async (_name, message, origin, routes) => {
  await open({ [LIST]: booked })
  await passSeconds(0.1)
  await post(message, origin)
  await post(message, origin).catch(() => {}) // the page may be gone
  expect(openRoutes()).toEqual(routes)
})

test('a payment leads on before the service has booked it, and the pets load anew once it has', async () => {
  const { answers, sentTo, store } = await open({ [PETS]: { data: [] } })
  void store.dispatch(animalsApi.endpoints.getAnimalList.initiate())
  await passSeconds(0.1)
  await post(complete(12))
  expect(openRoutes()).toEqual(DONE)
  answers[LIST] = 500
  await passSeconds(20)
  expect(sentTo(PETS)).toHaveLength(1)
  answers[LIST] = booked
  await passSeconds(5)
  expect(sentTo(PETS)).toHaveLength(2)
  const asked = sentTo(LIST).length
  await passSeconds(30)
  expect(sentTo(LIST)).toHaveLength(asked)
})

test('a payment that is still being approved outlives the choice of another pet', async () => {
  const { store } = await open()
  await passSeconds(0.1)
  act(() => void store.dispatch(setAnimal(createMockAnimal({ id: 8, name: 'Rex' }))))
  expect(openRoutes()).toEqual(['SingleConsultationPaymentScreen'])
  await post(complete(12))
  expect(openRoutes()).toEqual(['PreparationInstructionsScreen'])
})

test('a lapsed hold leads back to the choice of a time', async () => {
  const { answers, store } = await open()
  await passSeconds(9)
  expect(isExpired()).toBe(false)
  answers[HOLD] = 404
  await passSeconds(2)
  fireEvent.click(screen.getByTestId('gotItButton'))
  expect(openRoutes()).toEqual(['SelectSlot'])
  expect(store.getState().booking.slot.id).toBe('0')
})

test('a payment that arrives after the hold has lapsed closes the dialog', async () => {
  const { answers } = await open({ [HOLD]: 404 })
  await passSeconds(0.1)
  expect(isExpired()).toBe(true)
  answers[LIST] = booked
  await post(complete(12))
  expect(isExpired()).toBe(false)
  expect(openRoutes()).toEqual(DONE)
})

test('a payment whose news got lost is found out', async () => {
  const { answers } = await open()
  await passSeconds(0.1)
  Object.assign(answers, { [HOLD]: 404, [LIST]: booked })
  await passSeconds(10)
  expect(openRoutes()).toEqual(DONE)
})

test('a lost network gives nothing up, and its return starts no second checkout', async () => {
  const { answers, sentTo, store } = await open({ [HOLD]: 0 })
  await passSeconds(21)
  expect(sentTo(HOLD)).toHaveLength(3)
  expect(isExpired()).toBe(false)
  answers[HOLD] = {}
  answers[CHECKOUT] = 500
  act(() => void store.dispatch(quilmarApi.internalActions.onOnline()))
  await passSeconds(1)
  expect(screen.getByTestId('SingleConsultationWebView')).toBeTruthy()
  expect(sentTo(CHECKOUT)).toHaveLength(1)
  expect(await sentTo(CHECKOUT)[0]?.json()).toEqual({ promoCodeIdentifier: 'HALF' })
})

test.each([
  ['PSP.GP.TRN-CREATE', /There is an issue processing your payment/],
  ['card_declined', /The card you entered is invalid/],
])('a payment that fails with %s leads back to the booking', async (errorCode, words) => {
  await open()
  await passSeconds(0.1)
  await post({ type: 'PaymentError', payload: { errorCode } })
  expect(screen.queryByTestId('SingleConsultationWebView')).toBeNull()
  expect(screen.getByText(words)).toBeTruthy()
  expect(screen.getByText(errorCode)).toBeTruthy()
  fireEvent.click(screen.getByTestId('ErrorDialogGoBackButton'))
  expect(openRoutes()).toEqual(BELOW)
})

test('a checkout that could not be started leads back to the booking', async () => {
  const { sentTo } = await open({ [CHECKOUT]: 500 })
  await passSeconds(11)
  expect(sentTo(HOLD).length).toBeLessThan(2)
  fireEvent.click(screen.getByTestId('TryAgainButton'))
  await passSeconds(0.1)
  await waitFor(() => expect(openRoutes()).toEqual(BELOW))
})
