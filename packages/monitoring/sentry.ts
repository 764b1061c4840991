import { Config } from '~/packages/constants'
import { errorReporting } from '~/packages/platform/error-reporting'
import { HttpError } from './http-error'

/** Reports what nobody expected, in words that name the place: "Error in AuthenticationScreen". */
export const Sentry = errorReporting

export const { ErrorBoundary } = errorReporting

export const navigationIntegration = {
  registerNavigationContainer: (container: unknown) => errorReporting.registerNavigationContainer(container),
}

export const startErrorReporting = () =>
  errorReporting.start({
    dsn: Config.SENTRY_DSN,
    environment: Config.ENV,
    beforeSend: report =>
      report.extra && HttpError.instanceOfHttpErrorExtras(report.extra)
        ? HttpError.handle({ ...report, extra: report.extra })
        : report,
  })
