import type { Breadcrumb, ErrorReport } from '~/packages/platform/error-reporting'
import { allowedFields } from './allowed-fields'
import { allowedPath, allowedText } from './allowed-texts'
import { HttpError } from './http-error'

/** One step of the way to an error: an opened screen, a request, an action. */
export const allowedBreadcrumb = <Crumb extends Breadcrumb>(crumb: Crumb): Crumb => ({
  ...crumb,
  ...(crumb.message && { message: allowedText(crumb.message) }),
  ...(crumb.data && { data: allowedFields(crumb.data) }),
})

/** What may leave the device of a report. Null for a failed request that nobody wants to hear of. */
export const allowedReport = <Report extends ErrorReport>(report: Report): Report | null => {
  const { message, extra, exception, breadcrumbs } = report
  const isRequest = extra && HttpError.instanceOfHttpErrorExtras(extra)
  if (isRequest && !HttpError.handle({ extra })) return null
  // The service may name the owner in its own words for a refusal.
  const say = isRequest ? () => `${extra.errorCode ?? ''}: ${allowedPath(extra.url ?? '')}` : allowedText
  for (const error of exception?.values ?? []) error.value = say(error.value ?? '')
  return {
    ...report,
    ...(message && { message: say(message) }),
    ...(extra && { extra: allowedFields(extra) }),
    ...(breadcrumbs && { breadcrumbs: breadcrumbs.map(allowedBreadcrumb) }),
  }
}
