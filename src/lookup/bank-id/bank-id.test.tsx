/*
 * Runs the two BankID screens against a fake service, from the Continue button to the insurer's
 * lookup, a refusal or a detour to another screen. Each test gives identify a list of answers,
 * lets fake time pass, and then looks at the open routes, the visible code and the number of
 * requests. Time moves in small steps because the code is polled every millisecond.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { navigate, navigationRef } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { lookupMiddlewares, lookupReducers } from '../bankid-qr-code-api'
import { AuthenticateBankId } from './authenticate-bank-id'
import { SetupBankId } from './setup-bank-id'

const pet = { animalId: 7, partnerId: 9 }
/**
 * While this is the latest answer, the hook returns its code and the screen draws it.
 */
const pending = { status: 'pending', code: 'bankid.1' }
const holder = { givenName: 'Astrid', surname: 'Nyström', personalNumber: '198804120128' }
/**
 * The fake service hands this out as a failed request, whose body the hook reads to tell an
 * expired code from other failures.
 */
const refusal = (body: object) => Response.json(body, { status: 400 })

/** An order whose code is asked for again and again: the last answer repeats itself. */
const identify = async (answers: unknown[], order: object = { status: 'pending', orderRef: 'one' }) => {
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'GET /api/v2/partners': { partners: [] },
    '*': ({ url }: Request) => {
      // Both requests go to the same path; only the one for a code carries orderRef, so its
      // absence means that an order is being started.
      if (!url.includes('orderRef')) return order
      // Answers are used up until one is left: [pending, pending, complete] gives pending twice
      // and then complete for good. With a single entry, index 0 is read afresh each time, so a
      // test can swap it midway.
      return answers.length > 1 ? answers.shift() : answers[0]
    },
  })
  // SelectInsurance lies beneath SetupBankId, so the tests can see which screens stay in the
  // stack.
  openScreens(
    [
      ...plainScreens('SelectInsurance', 'InsuranceLookup', 'AnimalCreatedScreen'),
      { name: 'SetupBankId', component: SetupBankId },
      { name: 'AuthenticateBankId', component: AuthenticateBankId },
    ],
    ['SelectInsurance', { name: 'SetupBankId', params: pet }],
    createServiceStore(lookupReducers, lookupMiddlewares),
  )
  fireEvent.click(await screen.findByText('Continue'))
  // Long enough for the order to be answered and several polls to follow.
  await pass(20)
  // Requests for the user and the partners are left out by the first condition; the second
  // separates codes from orders.
  const askedFor = (isCode: boolean) =>
    requests.filter(({ url }) => url.includes('bankid') && url.includes('orderRef') === isCode).length
  return { codes: () => askedFor(true), orders: () => askedFor(false) }
}

/**
 * The async variant lets promises settle between timers, which polling needs as each request waits
 * for the answer before it. Within act, the resulting redraws are finished before a test goes on.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => jest.useFakeTimers())
// Real timers come back after each test, so that no fake clock outlives it.
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('whoever has scanned the code is looked for at the insurer', async () => {
  const { codes } = await identify([pending, pending, { status: 'complete', user: holder }])
  await waitFor(() => expect(openRoutes()).toEqual(['SelectInsurance', 'SetupBankId', 'InsuranceLookup']))
  const lookupData = { firstName: 'Astrid', lastName: 'Nyström', ssn: '198804120128' }
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ ...pet, lookupData })
  // With AuthenticateBankId dropped from the stack its polling must end: 100 ms would otherwise
  // bring many more requests.
  const asked = codes()
  await pass(100)
  expect(codes()).toBe(asked)
})

// The first order has a reference but isn't pending, the second is pending but has no reference.
// The hook needs both before it asks for a code.
test.each([
  ['that has not begun', { status: 'failed', orderRef: 'one' }],
  ['without a reference', { status: 'pending' }],
])('an order %s shows no code', async (_name, order) => {
  const { codes } = await identify([pending], order)
  expect(codes()).toBe(0)
  expect(screen.queryByTestId('QRCode')).toBeNull()
})

test('the code goes while the holder identifies, and without a personal number nothing follows', async () => {
  const answers = [pending]
  await identify(answers)
  await screen.findByTestId('QRCode')
  // Changes the array that the fake service reads, so the next poll gets a completed answer whose
  // user has no personal number.
  answers[0] = { status: 'complete', user: {} } as never
  await pass(20)
  expect(screen.queryByTestId('QRCode')).toBeNull()
  expect(openRoutes()?.at(-1)).toBe('AuthenticateBankId')
})

// Only the exact message "QR Code expired" leads to the first dialog; a body with other words, or
// no body at all, leads to the second.
test.each([
  ['an expired code', refusal({ message: 'QR Code expired' }), 'Failed to scan the QR code'],
  ['another refusal', refusal({ message: 'No such order' }), 'The QR code is irrelevant'],
  ['a refusal without words', new Response(null, { status: 400 }), 'The QR code is irrelevant'],
])('after %s the next visit starts a new order', async (_name, answer, title) => {
  const { orders } = await identify([pending, answer])
  await screen.findByText(title)
  fireEvent.click(screen.getByText('OK'))
  await pass(20)
  expect(openRoutes()).toEqual(['SelectInsurance', 'SetupBankId'])
  fireEvent.click(await screen.findByText('Continue'))
  await pass(20)
  // The api keeps no unused data, so leaving the screen forgets the old order and the second visit
  // must ask for one again.
  expect(orders()).toBe(2)
})

test('no code is asked for while another screen is open', async () => {
  const { codes, orders } = await identify([pending])
  act(() => navigate('AnimalCreatedScreen', { animalId: 7 }))
  await pass(20)
  const asked = codes()
  await pass(100)
  expect(codes()).toBe(asked)
  act(() => navigationRef.goBack())
  await pass(20)
  expect(codes()).toBeGreaterThan(asked)
  // The screen stayed mounted below the other one, so it goes on with the order it had.
  expect(orders()).toBe(1)
})
