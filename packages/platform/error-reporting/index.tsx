import * as Sentry from '@sentry/react-native'
import { logReport } from './log-report'
import type { ErrorBoundaryProps, ErrorReporting, ErrorReportingSettings } from './types'

export type { Breadcrumb, ErrorReport } from './types'

const navigation = Sentry.reactNavigationIntegration()
let isStarted = false
let settings: Partial<ErrorReportingSettings> = {}

/** iPhones would note the whole address of each request by themselves, and a crash sends what they noted. */
const nativeSettings = { enableNetworkBreadcrumbs: false }

let lastAction = ''

/** A run of the same action, such as a text that is typed, is one step: reports hold only the latest hundred. */
const noteAction = ({ type }: { type: unknown }) => {
  if (type === lastAction) return null
  lastAction = String(type)
  return { type: lastAction }
}

const ErrorBoundary = (props: ErrorBoundaryProps) => <Sentry.ErrorBoundary showDialog {...props} />

export const errorReporting: ErrorReporting = {
  start: given => {
    settings = given
    const { dsn, environment, beforeSend, beforeBreadcrumb } = given
    if (!dsn) return
    Sentry.init({
      dsn,
      environment,
      integrations: [navigation],
      beforeSend,
      // The log holds whatever a library writes.
      beforeBreadcrumb: breadcrumb => (breadcrumb.category === 'console' ? null : beforeBreadcrumb(breadcrumb)),
      ...nativeSettings,
    })
    isStarted = true
  },
  captureException: (error, context) => {
    if (isStarted) Sentry.captureException(error, context)
    else logReport('error', error, { ...context }, settings)
  },
  captureMessage: (message, context) => {
    if (isStarted) Sentry.captureMessage(message, context)
    else logReport('warn', message, { ...context }, settings)
  },
  setUser: Sentry.setUser,
  addBreadcrumb: Sentry.addBreadcrumb,
  wrap: root => (isStarted ? Sentry.wrap(root) : root),
  registerNavigationContainer: navigation.registerNavigationContainer,
  createStoreEnhancer: () =>
    Sentry.createReduxEnhancer({
      attachReduxState: false,
      stateTransformer: () => null,
      actionTransformer: noteAction,
    }) as ReturnType<ErrorReporting['createStoreEnhancer']>,
  ErrorBoundary,
}
