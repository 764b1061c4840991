import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { COUNTRY_DETAILS } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { clearCountrySelection, quilmarApi, setCountry, userToken } from '~/packages/service-access'
import { fakeService, mockUser } from '~/packages/service-access/fixtures'
import { App } from '../app'
import { store } from '../store/store'

const owner = { ...mockUser.USER, countryId: COUNTRY_DETAILS.NO.id }

/** Starts and looks at the screen after some seconds. */
const screenAfter = async (seconds: number, answers: Record<string, unknown>, token = 'secret') => {
  fakeService(answers)
  await userToken.set(token)
  render(
    <Provider store={store}>
      <App />
    </Provider>,
  )
  await act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  return ['HomeScreen', 'WelcomeScreen'].filter(name => screen.queryByTestId(name))
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  store.dispatch(quilmarApi.util.resetApiState())
  store.dispatch(setCountry(COUNTRY_DETAILS.UK))
})
afterEach(() => jest.useRealTimers())

const never = new Promise(() => {})

test.each([
  ['an owner', { 'GET /api/v2/user': { data: owner } }, 3, 'HomeScreen'],
  ['an owner whose service is silent', { '*': never }, 11, 'HomeScreen'],
  ['an owner whose service fails', { '*': 500 }, 3, 'WelcomeScreen'],
  ['an owner without a network', { '*': 0 }, 3, 'WelcomeScreen'],
])('%s gets a first screen', async (_name, answers, seconds, shown) => {
  expect(await screenAfter(seconds, answers)).toEqual([shown])
})

test('a visitor is welcomed', async () => {
  expect(await screenAfter(3, {}, '')).toEqual(['WelcomeScreen'])
})

test('an account brings its market and language along', async () => {
  store.dispatch(clearCountrySelection())
  await screenAfter(3, { 'GET /api/v2/user': { data: owner } })
  expect(store.getState().country.selectedCountry).toEqual(COUNTRY_DETAILS.NO)
  expect(i18n.language).toBe('nb_NO')
})
