import { Config } from '~/packages/constants'
import { errorReporting } from '~/packages/platform/error-reporting'
import { allowedBreadcrumb, allowedReport } from './allowed-report'
import { allowText, type WrittenText } from './allowed-texts'
import { quietLog } from './quiet-log'

type Context = Parameters<typeof errorReporting.captureMessage>[1]

const allowWords = (problem: unknown, context: Context) => {
  for (const words of [problem, context?.extra?.place]) if (typeof words === 'string') allowText(words)
}

/**
 * Reports what nobody expected, in words that name the place: "Error in AuthenticationScreen". Those words are let
 * through as they stand here, and of `extra` the numbers, flags, ids and names; of a caught error only what is known to
 * tell nothing of an owner.
 */
export const Sentry = {
  ...errorReporting,
  captureException: <const Problem>(
    error: Problem extends string ? WrittenText<Problem> : Problem,
    context?: Pick<NonNullable<Context>, 'extra'>,
  ) => {
    allowWords(error, context)
    errorReporting.captureException(error, context)
  },
  captureMessage: <const Text extends string>(message: WrittenText<Text>, context?: Context) => {
    allowWords(message, context)
    errorReporting.captureMessage(message, context)
  },
  addBreadcrumb: (breadcrumb: Parameters<typeof errorReporting.addBreadcrumb>[0]) => {
    allowText(breadcrumb.message)
    errorReporting.addBreadcrumb(breadcrumb)
  },
}

export const { ErrorBoundary } = errorReporting

export const navigationIntegration = {
  registerNavigationContainer: (container: unknown) => errorReporting.registerNavigationContainer(container),
}

export const startErrorReporting = () => {
  if (Config.ENV === 'production') quietLog()
  errorReporting.start({
    dsn: Config.SENTRY_DSN,
    environment: Config.ENV,
    beforeSend: allowedReport,
    beforeBreadcrumb: allowedBreadcrumb,
  })
}
