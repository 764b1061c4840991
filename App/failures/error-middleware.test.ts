/*
 * Sends hand-made actions through the middleware and looks at the dialogs that `navigate` was
 * asked to open. `circumstances` is shared by the helpers: `open` resets it and installs the
 * spies, so it has to run before any action is sent. Time is faked because the quiet period of the
 * network dialog lives in module variables, which outlast a test; running all timers after each
 * one ends that period for the next.
 */
import { navigationRef } from '~/packages/navigation'
import { ASKED_ANEW, userToken } from '~/packages/service-access'
import { errorMiddleware } from './error-middleware'

const circumstances = { token: 'token', route: 'Home', answered: false }

/** Gives the dialogs that have opened so far. */
const open = (given: Partial<typeof circumstances> = {}) => {
  // The defaults come first, so that nothing a former test has changed, such as `answered`,
  // carries over.
  Object.assign(circumstances, { token: 'token', route: 'Home', answered: false }, given)
  jest.spyOn(userToken, 'get').mockImplementation(() => Promise.resolve(circumstances.token))
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: '', name: circumstances.route })
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReset()
  return () => navigate.mock.calls.map(([name]) => name)
}

const getState = () => ({ call: { currentCall: { answered: circumstances.answered } } })

const dispatch = async (action: object) => {
  errorMiddleware({ getState, dispatch: jest.fn() })(given => given)(action)
  // Advancing by zero still lets pending promises settle, so the sign-in check is over and the
  // dialog chosen before the test looks.
  await jest.advanceTimersByTimeAsync(0)
}

const fail = (payload: unknown) => dispatch({ type: 'api/rejected', payload })

beforeEach(() => jest.useFakeTimers())
afterEach(async () => {
  await jest.runAllTimersAsync()
  jest.useRealTimers()
})

test.each([
  ['a refused token', { status: 401 }, {}, ['UnauthorizedDialog']],
  ['a refused token while signing in', { status: 401 }, { route: 'AuthenticationScreen' }, []],
  ['a refusal without a token', { status: 401 }, { token: '' }, []],
  ['a failing service', { status: 503 }, {}, ['ServerUnreachableDialog']],
  ['a failing service during a call', { status: 503 }, { answered: true }, []],
  ['a refused request', { status: 422 }, {}, []],
  ['a change that was asked for anew', ASKED_ANEW, {}, []],
  ['a failure of another kind', 'No check-in data available', {}, []],
  ['a failure without a reason', null, {}, []],
])('%s opens the right dialog', async (_name, payload, given, dialogs) => {
  const opened = open(given)
  await fail(payload)
  expect(opened()).toEqual(dialogs)
})

// The first of three failures opens the dialog and starts ten seconds of quiet; the other two only
// note that it was asked for again. At the end of that time it opens a second time, unless a call
// is under way or the note has been cleared.
test.each([
  ['once more after ten seconds', () => {}, 2],
  ['no more in a call', () => (circumstances.answered = true), 1],
  [
    'no more when an answer has come',
    () => dispatch({ type: 'api/fulfilled', meta: { baseQueryMeta: { response: {} } } }),
    1,
  ],
  ['no more when the device has a network again', () => dispatchEvent(new Event('online')), 1],
])('a network that stays lost is told at once, and %s', async (_name, happen, times) => {
  const opened = open()
  const offline = { status: 'FETCH_ERROR', error: 'TypeError: Network request failed' }
  await fail(offline)
  await fail(offline)
  await fail(offline)
  expect(opened()).toEqual(['NetworkErrorDialog'])
  // This has to follow the failures, since another one during the quiet period would set the note
  // again.
  void happen()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(opened()).toHaveLength(times)
})

// A mutation passes the quiet period, so two failures open two dialogs; without `meta` the second
// would only be noted.
test('what the owner sends while offline is answered each time', async () => {
  const opened = open()
  const meta = { arg: { type: 'mutation' } }
  const payload = { status: 'FETCH_ERROR', error: 'TypeError: Network request failed' }
  await dispatch({ type: 'api/rejected', payload, meta })
  await dispatch({ type: 'api/rejected', payload, meta })
  expect(opened()).toHaveLength(2)
})
