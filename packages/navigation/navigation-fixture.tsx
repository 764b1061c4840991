import { NavigationContainer, useRoute, type InitialState } from '@react-navigation/native'
import { configureStore } from '@reduxjs/toolkit'
import { render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { navigationRef, onRootNavigationReady } from './root-navigation'
import type { RouteEntry } from './route-entry'
import { Stack } from './stack'

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
}

/** An application with these screens, of which some are open, the last one on top. */
export const openScreens = (routes: RouteEntry[], open: string[], store = configureStore({ reducer: () => ({}) })) => {
  const initialState: InitialState = { routes: open.map(name => ({ name })) }
  return render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <NavigationContainer ref={navigationRef} initialState={initialState} onReady={onRootNavigationReady}>
          <Stack.Navigator>
            {routes.map(({ options, ...route }) => (
              <Stack.Screen key={route.name} {...route} options={options ?? {}} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  )
}

const PlainScreen = () => useRoute().name

/** Screens that show their names. */
export const plainScreens = (...names: string[]): RouteEntry[] => names.map(name => ({ name, component: PlainScreen }))

export const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name)
