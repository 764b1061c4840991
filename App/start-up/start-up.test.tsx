/*
 * Starts the whole application against a fake service, with fake timers, and checks where its user
 * lands: at home, on the welcome screen or at a step of the onboarding. The tests for a weak line
 * keep hold of their `answers` object and change it after the start, so that later requests meet a
 * service that has recovered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { COUNTRY_DETAILS } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { getVisitedRoute, goBack, navigate } from '~/packages/navigation'
import { clearCountrySelection, quilmarApi, setCountry, userApi, userToken } from '~/packages/service-access'
import { fakeService, mockUser } from '~/packages/service-access/fixtures'
import { App } from '../app'
import { store } from '../store/store'

/**
 * Norway, while the tests begin with the UK or with no country: finding NO in the store proves
 * that the account brought it.
 */
const owner = { ...mockUser.USER, countryId: COUNTRY_DETAILS.NO.id }

/** Starts and looks at the screen after some seconds. */
const screenAfter = async (seconds: number, answers: Record<string, unknown>, token = 'secret') => {
  fakeService(answers)
  // Set before drawing, because the start depends on it; an empty token makes a visitor.
  await userToken.set(token)
  render(
    <Provider store={store}>
      <App />
    </Provider>,
  )
  // The async variant also lets promises settle between timers; without that the awaited steps of
  // the start would not move on.
  await act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  // Lists which of the two screens are present, so a result with one name also proves that the
  // other is absent.
  return ['HomeScreen', 'WelcomeScreen'].filter(name => screen.queryByTestId(name))
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  // The tests share one store; without this reset an account cached by one would answer in the
  // next.
  store.dispatch(quilmarApi.util.resetApiState())
  store.dispatch(setCountry(COUNTRY_DETAILS.UK))
})
afterEach(() => jest.useRealTimers())

/**
 * A request that neither succeeds nor fails, so the start has to give up waiting by itself.
 */
const never = new Promise(() => {})

test.each([
  ['an owner', { 'GET /api/v2/user': { data: owner } }, 3, 'HomeScreen'],
  ['an owner whose service is silent', { '*': never }, 11, 'HomeScreen'],
  ['an owner whose service fails', { '*': 500 }, 3, 'HomeScreen'],
  ['an owner without a network', { '*': 0 }, 3, 'HomeScreen'],
  ['an owner whose token is refused', { '*': 401 }, 3, 'WelcomeScreen'],
])('%s gets a first screen', async (_name, answers, seconds, shown) => {
  expect(await screenAfter(seconds, answers)).toEqual([shown])
})

test('a visitor is welcomed', async () => {
  expect(await screenAfter(3, {}, '')).toEqual(['WelcomeScreen'])
})

test('what a weak line has kept back at the start comes by itself, with the market of the account', async () => {
  store.dispatch(clearCountrySelection())
  const answers: Record<string, unknown> = { '*': 0 }
  await screenAfter(3, answers)
  expect(screen.getByTestId('HomeScreenRetry')).toBeTruthy()
  Object.assign(answers, { 'GET /api/v2/user': { data: owner }, 'GET /api/v2/animals': { data: [] } })
  // Longer than the 4000 ms pause in `useLateEntrance`, so at least one of its attempts falls into
  // this time.
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(screen.queryByTestId('HomeScreenRetry')).toBeNull()
  expect(store.getState().country.selectedCountry).toEqual(COUNTRY_DETAILS.NO)
})

test.each([
  ['is led to it once the service answers', () => {}, 'AccountCompletionScreen'],
  ['goes on with what they have begun', () => navigate('TabNavigator', { screen: 'Cases' }), 'Cases'],
])('who started on a weak line and lacks a step of the onboarding %s', async (_name, begin, shown) => {
  const answers: Record<string, unknown> = { '*': 0 }
  await screenAfter(3, answers)
  act(begin)
  // The empty last name leaves a step of the onboarding open. In the second case the visited route
  // is "Cases" and no longer "Home", so `hasBegunNothing` is false and the owner stays there.
  Object.assign(answers, { 'GET /api/v2/user': { data: { ...owner, lastName: '' } }, '*': { data: [] } })
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(getVisitedRoute()?.name).toBe(shown)
})

test('an account that the service refuses is asked for again only when its owner wants that', async () => {
  await screenAfter(3, { '*': 422 })
  // A new fake starts a new record, so the requests of the start itself are not counted.
  const requests = fakeService({ '*': 422 })
  const accountRequests = () => requests.filter(({ url }) => url.endsWith('/user'))
  // Room for about five attempts, one each 4000 ms.
  await act(() => jest.advanceTimersByTimeAsync(20_000))
  expect(accountRequests()).toEqual([])
  fireEvent.click(screen.getByTestId('HomeScreenRetry'))
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(accountRequests()).toHaveLength(1)
})

test('who lost the line while signing in is led in once they are back on the welcome screen', async () => {
  const answers: Record<string, unknown> = { '*': 0 }
  await screenAfter(3, answers, '')
  // While this screen is in front, `isSigningIn` holds the late entrance back, even with a token
  // and a failed account request.
  act(() => navigate('AuthenticationScreen', { webViewUrl: '', deeplinkRedirect: null }))
  await userToken.set('secret')
  // Fails for want of a line and leaves that error in the store, which is what later makes the
  // account count as missing.
  await act(() => store.dispatch(userApi.endpoints.getUser.initiate()))
  answers['GET /api/v2/user'] = { data: owner }
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(screen.queryByTestId('HomeScreen')).toBeNull()
  act(() => goBack())
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(screen.getByTestId('HomeScreen')).toBeTruthy()
})

test('an account brings its market and language along', async () => {
  store.dispatch(clearCountrySelection())
  await screenAfter(3, { 'GET /api/v2/user': { data: owner } })
  // The language follows the market: once the start is ready, an effect in `useAppInitializer`
  // loads the texts of the new locale.
  expect(store.getState().country.selectedCountry).toEqual(COUNTRY_DETAILS.NO)
  expect(i18n.language).toBe('nb_NO')
})
