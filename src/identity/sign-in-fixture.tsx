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
import { mockUser, type Answers } from '~/packages/service-access/fixtures'
import { identityMiddlewares, identityReducers } from './identity-store'

/** The service knows the owner, who has booked nothing. */
export const knownOwner: Answers = {
  'GET /api/v2/user': { data: mockUser.USER },
  'GET /api/v2/appointments': { data: [] },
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
