import { Config } from '~/packages/constants'
import { errorReporting } from '~/packages/platform/error-reporting'
import { HttpError } from './http-error'
import { withoutSecrets } from './without-secrets'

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
    beforeSend: report => {
      const { message, extra, exception, breadcrumbs } = report
      if (extra && HttpError.instanceOfHttpErrorExtras(extra) && !HttpError.handle({ extra })) return null
      for (const error of exception?.values ?? []) error.value = withoutSecrets(error.value)
      return { ...report, ...withoutSecrets({ message, extra, breadcrumbs }) }
    },
  })
