import * as Sentry from '@sentry/react-native'
import type { ErrorBoundaryProps, ErrorReporting } from './types'

const navigation = Sentry.reactNavigationIntegration()
let isStarted = false

const ErrorBoundary = (props: ErrorBoundaryProps) => <Sentry.ErrorBoundary showDialog {...props} />

export const errorReporting: ErrorReporting = {
  start: ({ dsn, environment, beforeSend }) => {
    if (!dsn) return
    Sentry.init({
      dsn,
      environment,
      integrations: [navigation],
      beforeSend,
      // Addresses carry what the owner searched for, and the log whatever a library writes.
      beforeBreadcrumb: breadcrumb => {
        if (breadcrumb.category === 'console') return null
        const url: unknown = breadcrumb.data?.url
        if (typeof url !== 'string') return breadcrumb
        return { ...breadcrumb, data: { ...breadcrumb.data, url: url.split('?')[0] } }
      },
    })
    isStarted = true
  },
  captureException: (error, context) => {
    if (isStarted) Sentry.captureException(error, context)
    else console.error(error, context?.extra)
  },
  captureMessage: (message, context) => {
    if (isStarted) Sentry.captureMessage(message, context)
    else console.warn(message, context?.extra)
  },
  setUser: Sentry.setUser,
  addBreadcrumb: Sentry.addBreadcrumb,
  wrap: root => (isStarted ? Sentry.wrap(root) : root),
  registerNavigationContainer: navigation.registerNavigationContainer,
  createStoreEnhancer: () =>
    Sentry.createReduxEnhancer({
      attachReduxState: false,
      stateTransformer: () => null,
      actionTransformer: action => ({ type: String(action.type) }),
    }) as ReturnType<ErrorReporting['createStoreEnhancer']>,
  ErrorBoundary,
}
