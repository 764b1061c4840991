import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { goBack, navigate } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { quilmarApi } from '~/packages/service-access'
import { createMockAnimal, fakeService, type Answers } from '~/packages/service-access/fixtures'
import { setAnimal } from '~/src/services'
import { aSlotPrice, createBookingStore } from '../booking-fixture'
import { bookingFound } from '../booking-slice'
import { BookingDetailsScreen } from './booking-details-screen'

const PRICE = 'GET /api/v2/payments/price'
const CONFIRM = 'POST /api/v2/appointments/12/confirm'
const HOLD = 'GET /api/v2/appointments/12/reservation'
const LIST = 'GET /api/v2/appointments'
const PROVIDER = 'GET /api/v2/payments/psp/826/config'

const code = { type: 'promo-code', description: 'Welcome offer', discountAmount: 24 }
const refusal = { type: 'promo-code', discardedReason: 'This code is old.', description: '' }

const open = async (answers: Answers) => {
  const given: Answers = { [PROVIDER]: { key: 'stripe', name: 'Stripe' }, [LIST]: { data: [] }, ...answers }
  const requests = fakeService(given)
  const store = await createBookingStore()
  openScreens(
    [
      { name: 'BookingDetails', component: BookingDetailsScreen },
      ...plainScreens(
        'SelectSlot',
        'SingleConsultationPaymentScreen',
        'PreparationInstructionsScreen',
        'Alert',
        'Confirm',
        'TabNavigator',
      ),
    ],
    ['SelectSlot', 'BookingDetails'],
    store,
  )
  const sentTo = (request: string) =>
    requests
      .filter(({ method, url }) => `${method} ${new URL(url).pathname}` === request)
      .map(({ url }) => Object.fromEntries(new URL(url).searchParams))
  return { answers: given, sentTo, store }
}

const press = async (testID: string) => {
  await waitFor(() => expect(screen.getByTestId(testID).getAttribute('aria-disabled')).not.toBe('true'))
  fireEvent.click(screen.getByTestId(testID))
}
const total = () => screen.findByTestId('BookingCostItemTotal')
const typeCode = (text: string) => fireEvent.change(screen.getByTestId('PromoCodeInput'), { target: { value: text } })
const pause = () => act(() => new Promise(resolve => setTimeout(resolve, 50)))

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

const byCode = ({ url }: Request) => {
  const tried = new URL(url).searchParams.get('promoCodeIdentifier')
  if (tried === 'WELCOME') return aSlotPrice({ amount: 0, discounts: [code] })
  return aSlotPrice(tried === 'OLD' ? { discardedDiscounts: [refusal] } : {})
}

test('a promo code is refused in the service’s words, applied, and removed', async () => {
  const { sentTo } = await open({ [PRICE]: byCode })
  expect((await total()).textContent).toBe('Total£24.00')
  typeCode('  ')
  expect(screen.getByTestId('ApplyPromoCodeButton').getAttribute('aria-disabled')).toBe('true')

  typeCode(' OLD ')
  await press('ApplyPromoCodeButton')
  expect((await screen.findByTestId('PromoCodeError')).textContent).toBe('This code is old.')
  expect(screen.getByTestId<HTMLInputElement>('PromoCodeInput').value).toBe('')

  typeCode('WELCOME')
  await press('ApplyPromoCodeButton')
  expect((await screen.findByTestId('AppliedPromoContainer')).textContent).toContain('Welcome offer')
  expect((await total()).textContent).toBe('Total£0')
  expect(screen.getByTestId('CompleteBookingButton')).toBeTruthy()

  await press('RemovePromoCodeButton')
  await press('RemovePromoCodeDialogConfirmButton')
  await screen.findByTestId('PromoCodeInput')
  expect((await total()).textContent).toBe('Total£24.00')
  expect(sentTo(PRICE).map(({ promoCodeIdentifier }) => promoCodeIdentifier)).toEqual([undefined, 'OLD', 'WELCOME'])
})

test('a price that could not be loaded can be asked for again, and nobody pays before', async () => {
  const { answers } = await open({ [PRICE]: 500 })
  await screen.findByTestId('RetryPriceButton')
  expect(screen.queryByTestId('BookingCostItemTotal')).toBeNull()
  expect(screen.queryByTestId('PayNowButton')).toBeNull()
  answers[PRICE] = aSlotPrice()
  await press('PaymentSectionRetry')
  expect((await total()).textContent).toBe('Total£24.00')
})

test('a code whose price could not be loaded stays, and can be tried again', async () => {
  const { answers } = await open({ [PRICE]: byCode })
  await total()
  answers[PRICE] = 0
  typeCode('WELCOME')
  await press('ApplyPromoCodeButton')
  expect((await total()).textContent).toBe('Total£24.00')
  answers[PRICE] = byCode
  await press('ApplyPromoCodeButton')
  await screen.findByTestId('AppliedPromoContainer')
  expect((await total()).textContent).toBe('Total£0')
})

test('a code that was removed takes nothing off while the price can’t be loaded', async () => {
  const { answers, store } = await open({ [PRICE]: byCode })
  await total()
  typeCode('WELCOME')
  await press('ApplyPromoCodeButton')
  await screen.findByTestId('AppliedPromoContainer')
  answers[PRICE] = 500
  act(() => void store.dispatch(quilmarApi.util.invalidateTags(['Prices']))) // the former price is known no longer
  await press('RemovePromoCodeButton')
  await press('RemovePromoCodeDialogConfirmButton')
  await screen.findByTestId('PaymentSectionRetry')
  expect(screen.queryByTestId('AppliedPromoContainer')).toBeNull()
  expect(screen.queryByTestId('CompleteBookingButton')).toBeNull()
})

const booked = { data: [{ id: 12, booking: null }] }
const BOOKED = ['SelectSlot', 'PreparationInstructionsScreen']
const HERE = ['SelectSlot', 'BookingDetails']

test('a booking that is confirmed under a dialog leaves the dialog alone, and nothing to book again', async () => {
  let confirm = (_answer: object) => {}
  const confirmed = new Promise<object>(resolve => (confirm = resolve))
  await open({ [PRICE]: aSlotPrice({ amount: 0 }), [CONFIRM]: confirmed })
  await press('CompleteBookingButton')
  act(() => navigate('Alert', { title: 'A message' }))
  confirm({})
  await waitFor(() => expect(openRoutes()).toEqual([...BOOKED, 'Alert']))
})

test.each([
  ['is booked', { [CONFIRM]: {} }, BOOKED, false],
  ['whose hold has lapsed', { [CONFIRM]: 404 }, HERE, true],
  ['that was booked before, though its answer got lost', { [CONFIRM]: 409, [LIST]: booked }, BOOKED, false],
  ['while the network is lost', { [CONFIRM]: 0 }, HERE, false],
  ['while the service fails', { [CONFIRM]: 503 }, HERE, false],
  ['whose hold may have lapsed, while the list can’t be asked', { [CONFIRM]: 404, [LIST]: 500 }, HERE, false],
])('a free time %s', async (_name, answers, routes, isGivenUp) => {
  const { sentTo } = await open({ [PRICE]: aSlotPrice({ amount: 0 }), ...answers })
  await press('CompleteBookingButton')
  fireEvent.click(screen.getByTestId('CompleteBookingButton'))
  await pause()
  expect(openRoutes()).toEqual(routes)
  expect(screen.queryByTestId('ReservationExpiredDialog') !== null).toBe(isGivenUp)
  const tries = answers[CONFIRM] === 0 ? 3 : 1
  expect(sentTo(CONFIRM)).toEqual(Array(tries).fill({ appointmentId: '12', status: 'confirmed' }))
  if (routes === HERE && !isGivenUp) {
    await press('CompleteBookingButton')
    await waitFor(() => expect(sentTo(CONFIRM)).toHaveLength(2 * tries))
  }
})

test.each([
  ['that is held', { [HOLD]: {} }, [...HERE, 'SingleConsultationPaymentScreen'], false],
  ['whose hold has lapsed', { [HOLD]: 404 }, HERE, true],
  ['that was paid before, though the news got lost', { [HOLD]: 404, [LIST]: booked }, BOOKED, false],
  ['while the network is lost', { [HOLD]: 0 }, HERE, false],
  ['while the service fails', { [HOLD]: 500 }, HERE, false],
])('"Pay now" for a time %s', async (_name, answers, routes, isGivenUp) => {
  const { sentTo } = await open({ [PRICE]: aSlotPrice(), ...answers })
  await press('PayNowButton')
  fireEvent.click(screen.getByTestId('PayNowButton'))
  await pause()
  expect(openRoutes()).toEqual(routes)
  expect(screen.queryByTestId('ReservationExpiredDialog') !== null).toBe(isGivenUp)
  expect(sentTo(HOLD)).toHaveLength(1)
  if (!isGivenUp) return
  await press('GotItButton')
  expect(openRoutes()).toEqual(['SelectSlot'])
})

test('what the payment page has told of can’t be paid again, though the service still holds the time', async () => {
  const { store } = await open({ [PRICE]: aSlotPrice(), [HOLD]: {} })
  await screen.findByTestId('PayNowButton')
  act(() => void store.dispatch(bookingFound(12)))
  await press('PayNowButton')
  await waitFor(() => expect(openRoutes()).toEqual(BOOKED))
})

test('a booking that is refused while the owner looks at another pet is told', async () => {
  let answer = (_answer: unknown) => {}
  const { store } = await open({ [PRICE]: aSlotPrice({ amount: 0 }), [CONFIRM]: new Promise(done => (answer = done)) })
  await press('CompleteBookingButton')
  act(() => void store.dispatch(setAnimal(createMockAnimal({ id: 8, name: 'Rex' }))))
  answer(Response.json({}, { status: 409 }))
  await waitFor(() => expect(openRoutes()).toContain('Confirm'))
  expect(openRoutes()).not.toContain('BookingDetails')
})

test('while a confirmation is under way the owner stays, so that no other time takes its place', async () => {
  let answer = (_answer: object) => {}
  await open({ [PRICE]: aSlotPrice({ amount: 0 }), [CONFIRM]: new Promise(resolve => (answer = resolve)) })
  await press('CompleteBookingButton')
  act(() => goBack())
  expect(openRoutes()).toEqual(HERE)
  answer({})
  await waitFor(() => expect(openRoutes()).toEqual(BOOKED))
})

test('what is no longer free shows its price, and can be paid', async () => {
  const { answers } = await open({ [PRICE]: aSlotPrice({ amount: 0 }), [CONFIRM]: 402 })
  await screen.findByTestId('CompleteBookingButton')
  answers[PRICE] = aSlotPrice()
  await press('CompleteBookingButton')
  await screen.findByTestId('PayNowButton')
  expect((await total()).textContent).toBe('Total£24.00')
  expect(screen.queryByTestId('ReservationExpiredDialog')).toBeNull()
})

test('a free price reached by a code is confirmed with it; the provider is asked for again when it can’t be loaded', async () => {
  const { answers, sentTo } = await open({ [PRICE]: byCode, [PROVIDER]: 500, [CONFIRM]: {} })
  await screen.findByTestId('RetryPaymentProviderButton')
  answers[PROVIDER] = { key: 'gp', name: 'Global' }
  await press('RetryPaymentProviderButton')
  await screen.findByTestId('PayNowButton')
  expect(screen.queryByText('Payment handled by')).toBeNull()

  typeCode('WELCOME')
  await press('ApplyPromoCodeButton')
  await screen.findByTestId('CompleteBookingButton')
  await press('CompleteBookingButton')
  await waitFor(() => expect(openRoutes()).toEqual(BOOKED))
  expect(sentTo(CONFIRM)).toEqual([{ appointmentId: '12', status: 'promo_code', promoCodeIdentifier: 'WELCOME' }])
})
