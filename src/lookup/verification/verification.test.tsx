/*
 * Runs both verification screens in a navigation stack against a faked service. prove opens one
 * screen above LookupForm and returns a reader for the requests sent so far, so a test can check
 * both the open routes and what the service was asked. Fake time moves through pass, which makes
 * the polling and the resend pause testable without waiting.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Alert, navigate, navigationRef, type ScreenTarget } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { EmailVerification } from './email-verification'
import { PhoneVerification } from './phone-verification'

/**
 * Written as method and path, the form that serves both as a key of the faked answers and as the
 * filter in prove.
 */
const START = 'POST /api/v2/verification/start'
const RESEND = 'POST /api/v2/verification/resend'
const CHECK = 'GET /api/v2/verification/check/one'
const CONFIRM = 'PUT /api/v2/user/phone-number'

/**
 * Ties each screen name to its own params, so a table row can't mix them.
 */
type Proof = Extract<ScreenTarget, { name: 'EmailVerification' | 'PhoneVerification' }>

const prove = async ({ name, params }: Proof, answers: Answers = {}) => {
  // The defaults give a started but unproven verification; answers come last and so replace them
  // one by one.
  const requests = fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    [START]: { verificationRef: 'one' },
    [CHECK]: { verificationRef: 'one', isVerified: false },
    ...answers,
  })
  openScreens(
    [
      ...plainScreens('LookupForm', 'InsuranceLookup', 'AnimalCreatedScreen'),
      { name: 'EmailVerification', component: EmailVerification },
      { name: 'PhoneVerification', component: PhoneVerification },
      { name: 'Alert', component: Alert },
    ],
    ['LookupForm'],
    createServiceStore(),
  )
  act(() => navigate(name as 'EmailVerification', params as never))
  // Lets the requests sent on opening be answered first. The reader filters anew at each call and
  // hands out clones, as a request body can be read only once.
  await pass(50)
  return (request: string) =>
    requests.filter(({ method, url }) => `${method} ${new URL(url).pathname}` === request).map(sent => sent.clone())
}

const pet = { animalId: 7, partnerId: 9 }
const withPhone = { ...pet, lookupData: { mobilePhone: '+447400123456', lastName: 'Berg' } }
const withEmail = { ...pet, lookupData: { email: 'kim@example.com' } }
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const press = async (text: string) => fireEvent.click(await screen.findByText(text))
/**
 * The whole code goes into the first box in one change, and the input submits it without a button.
 */
const type = async (code: string) => {
  const box = await screen.findByTestId('otp-0')
  fireEvent.change(box, { target: { value: code } })
  await pass(50)
}

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test.each<Proof>([
  { name: 'PhoneVerification', params: { ...pet, lookupData: {} } },
  { name: 'EmailVerification', params: { ...pet, lookupData: {} } },
])('without anything to prove $name goes back', async screenToOpen => {
  const sent = await prove(screenToOpen)
  await waitFor(() => expect(openRoutes()).toEqual(['LookupForm']))
  // Going back is not enough: no code or e-mail may have been requested either.
  expect(sent(START)).toHaveLength(0)
})

// The start answers 'one' and the resend 'two'; refUpdated decides which of them the confirmation
// carries.
test.each([
  ['a new reference counts', true, 'two'],
  ['one that is not said to be new does not', false, 'one'],
])('after a new code %s', async (_name, refUpdated, verificationRef) => {
  const sent = await prove(
    { name: 'PhoneVerification', params: withPhone },
    { [RESEND]: { refUpdated, verificationRef: 'two' }, [CONFIRM]: { data: null } },
  )
  await press('Resend the PIN code')
  await pass(50)
  await type('123456')
  await waitFor(() => expect(openRoutes()).toEqual(['LookupForm', 'InsuranceLookup', 'Alert']))
  expect(await sent(CONFIRM)[0]?.json()).toEqual({ otp: '123456', verificationRef })
  // Index 1 is InsuranceLookup, which must get the params the verification screen had.
  expect(navigationRef.getRootState()?.routes[1]?.params).toEqual(withPhone)
})

test('a wrong code can be typed again', async () => {
  await prove({ name: 'PhoneVerification', params: withPhone }, { [CONFIRM]: 422 })
  await type('123456')
  await screen.findByText('Wrong verification code entered')
  // By then the alert has gone by itself and the input is still open for another try.
  await pass(2000)
  expect(openRoutes()).toEqual(['LookupForm', 'PhoneVerification'])
})

// An undefined isPolicyHolder becomes true through the default parameter of the hook.
test.each([
  [undefined, true],
  [true, true],
  [false, false],
])('the service is told whose policy it is: %s', async (isPolicyHolder, expected) => {
  const sent = await prove({ name: 'EmailVerification', params: { ...withEmail, isPolicyHolder } }, { [RESEND]: {} })
  await press('Send the confirmation email again')
  await waitFor(() => expect(sent(RESEND)).toHaveLength(1))
  expect(await sent(START)[0]!.json()).toMatchObject({ email: 'kim@example.com', isPolicyHolder: expected })
  expect(await sent(RESEND)[0]!.json()).toEqual({ verificationRef: 'one', isPolicyHolder: expected })
})

test('an address is asked about until it is proven, and not while another screen is open', async () => {
  const answers: Answers = { [CHECK]: 503 }
  const sent = await prove({ name: 'EmailVerification', params: withEmail }, answers)
  await waitFor(() => expect(sent(CHECK)).toHaveLength(1))
  // Just past one interval of 4000 ms, so one more check is due, even though the first was
  // answered with 503.
  await pass(4100)
  expect(sent(CHECK)).toHaveLength(2)

  await press('Verify the email later')
  expect(openRoutes()?.at(-1)).toBe('AnimalCreatedScreen')
  // Would hold five checks if the polling went on behind the other screen.
  await pass(20_000)
  expect(sent(CHECK)).toHaveLength(2)

  // Coming back asks at once, without waiting for an interval.
  act(() => navigationRef.goBack())
  await waitFor(() => expect(sent(CHECK)).toHaveLength(3))
})

test('an e-mail that could not be sent again can be asked for half a minute later', async () => {
  const sent = await prove({ name: 'EmailVerification', params: withEmail }, { [RESEND]: 422 })
  await press('Send the confirmation email again')
  await screen.findByText('Something went wrong')
  // The pause of 30 seconds runs after a failure too: at 29 seconds a press sends nothing, and 1.1
  // seconds later, at 30.1, it does.
  await pass(29_000)
  await press('Send the confirmation email again')
  expect(sent(RESEND)).toHaveLength(1)
  await pass(1100)
  await press('Send the confirmation email again')
  await pass(50)
  expect(sent(RESEND)).toHaveLength(2)
})
