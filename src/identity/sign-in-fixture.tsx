import { NavigationContainer } from '@react-navigation/native'
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { COUNTRY_DETAILS } from '~/packages/constants'
import { navigationRef, Stack } from '~/packages/navigation'
import {
  animalsApiMiddleware,
  animalsApiReducers,
  setCountry,
  useCountryReducers,
  userMiddleware,
  userReducer,
} from '~/packages/service-access'
import { identityMiddlewares, identityReducers } from './identity-store'

/** A number is the status of a refusal, 0 a lost network. */
type Answer = Record<string, unknown> | number

/** What the service answers, by request: "GET /api/v2/user". It may depend on the token. */
export type Answers = Record<string, Answer | ((token: string) => Answer)>

export const anOwner = { id: 7, uuid: 'owner-7', countryId: 826, firstName: 'Ada', lastName: 'Berg' }

const usualAnswers: Answers = { 'GET /api/v2/user': { data: anOwner }, 'GET /api/v2/appointments': { data: [] } }

/** Stands for the network. Gives the list of requests, which grows. */
export const fakeService = (answers: Answers = {}) => {
  const requests: string[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(input => {
    const { method, url, headers: sent } = input as Request
    const request = `${method} ${new URL(url).pathname}`
    requests.push(request)
    const given = { ...usualAnswers, ...answers }[request] ?? {}
    const answer: Answer = typeof given === 'function' ? given(sent.get('Authorization') ?? '') : given
    if (answer === 0) return Promise.reject(new TypeError('Failed to fetch'))
    const status = typeof answer === 'number' ? answer : 200
    const headers = { 'Content-Type': 'application/json' }
    return Promise.resolve(new Response(JSON.stringify(answer), { status, headers }))
  })
  return requests
}

const createStore = () =>
  configureStore({
    reducer: { ...userReducer, ...animalsApiReducers, ...useCountryReducers, ...identityReducers },
    middleware: getDefault =>
      getDefault({ serializableCheck: false }).concat([
        ...new Set([...userMiddleware, ...animalsApiMiddleware, ...identityMiddlewares]),
      ]),
  })

const linking = {
  prefixes: [],
  config: { screens: { InvitationReceivedScreen: ':countryCode/invitecode/:inviteCode' } },
}

const Nothing = () => null

/** Uses a hook on the only open screen of an application whose other screens are empty. */
export const openWith = <Tools,>(
  useTools: () => Tools,
  { params, others = [] }: { params?: object; others?: string[] } = {},
) => {
  history.replaceState(null, '', '/') // the last test may have left a path
  const store = createStore()
  store.dispatch(setCountry(COUNTRY_DETAILS.UK))
  const { result } = renderHook(useTools, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <NavigationContainer ref={navigationRef} linking={linking}>
          <Stack.Navigator initialRouteName="Opened">
            <Stack.Screen name="Opened" initialParams={params}>
              {() => children}
            </Stack.Screen>
            {['TabNavigator', 'WelcomeScreen', 'ServerUnreachableDialog', ...others].map(name => (
              <Stack.Screen key={name} name={name} component={Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    ),
  })
  return { store, run: (work: (tools: Tools) => Promise<unknown>) => act(() => work(result.current)) }
}

export const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name)
