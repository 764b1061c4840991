/*
 * Does the work that must happen once, as a side effect of being imported, and then wraps the
 * application in the store and the gate that waits for its restored state. The calls below run in
 * the order written, before `Root` is first drawn.
 */
import './start-up/fonts'
import { StatusBar } from 'expo-status-bar'
import { Provider } from 'react-redux'
import { PersistGate } from 'redux-persist/integration/react'
import { Config } from '~/packages/constants'
import { Sentry, startErrorReporting } from '~/packages/monitoring'
import { connectFeatures } from '~/packages/navigation'
import {
  setupAnalyticsNotificationListener,
  setupBackgroundPushMessageListener,
  setupPushNotificationsHandlers,
} from '~/packages/notifications'
import { customerMessaging } from '~/packages/platform/customer-messaging'
import { launchScreen } from '~/packages/platform/launch-screen'
import { installRandomValues } from '~/packages/platform/random'
import { initializeCallNotificationHandlersAndroid, listenToCallScreen } from '~/src/consultation'
import { App } from './app'
import { featureConnections } from './routes/feature-connections'
import { persistor, store } from './store/store'

// The launch screen then stays until `useAppInitializer` hides it.
launchScreen.keep()
installRandomValues()
startErrorReporting()
customerMessaging.start({ apiKey: Config.BRAZE_API_KEY, endpoint: Config.BRAZE_ENDPOINT })
connectFeatures(featureConnections)
// Registered on import and not in a component, so the handlers are in place even when a push
// starts the application without drawing it.
setupBackgroundPushMessageListener()
setupPushNotificationsHandlers()
initializeCallNotificationHandlersAndroid()
setupAnalyticsNotificationListener()

/**
 * `bootstrapped` turns true when the kept state is restored. Unsubscribing first lets
 * `listenToCallScreen` run once.
 */
const stopWaiting = persistor.subscribe(() => {
  if (!persistor.getState().bootstrapped) return
  stopWaiting()
  listenToCallScreen(store)
})

/** Waits for what the store kept: the first screen depends on the market and the language. */
export const Root = Sentry.wrap(() => (
  <Provider store={store}>
    <PersistGate persistor={persistor}>
      <StatusBar style="dark" />
      <App />
    </PersistGate>
  </Provider>
))
