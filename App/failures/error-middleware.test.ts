import { navigationRef } from '~/packages/navigation'
import { userToken } from '~/packages/service-access'
import { errorMiddleware } from './error-middleware'

const failureOpens = async (payload: unknown, { token = 'token', route = 'Home', answered = false } = {}) => {
  jest.spyOn(userToken, 'get').mockResolvedValue(token)
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: route, name: route })
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation()
  const getState = () => ({ call: { currentCall: answered ? { answered } : undefined } })

  errorMiddleware({ getState, dispatch: jest.fn() })(action => action)({ type: 'api/rejected', payload })
  await new Promise(resolve => setTimeout(resolve))
  const opened = navigate.mock.calls.map(([name]) => name)
  navigate.mockClear()
  return opened
}

test.each([
  ['a refused token', { status: 401 }, {}, ['UnauthorizedDialog']],
  ['a refused token while signing in', { status: 401 }, { route: 'AuthenticationScreen' }, []],
  ['a refusal without a token', { status: 401 }, { token: '' }, []],
  ['a failing service', { status: 503 }, {}, ['ServerUnreachableDialog']],
  ['a failing service during a call', { status: 503 }, { answered: true }, []],
  ['a refused request', { status: 422 }, {}, []],
  ['a failure of another kind', 'No check-in data available', {}, []],
  ['a failure without a reason', null, {}, []],
])('%s opens the right dialog', async (_name, payload, circumstances, dialogs) => {
  expect(await failureOpens(payload, circumstances)).toEqual(dialogs)
})

test('a lost network is told at once and then at most once in ten seconds', async () => {
  const offline = { status: 'FETCH_ERROR', error: 'TypeError: Network request failed' }
  expect(await failureOpens(offline)).toEqual(['NetworkErrorDialog'])
  expect(await failureOpens(offline)).toEqual([])
})
