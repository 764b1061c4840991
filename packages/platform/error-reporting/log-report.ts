import { record } from '../development-record'
import type { ErrorReport, ErrorReportingSettings } from './types'

/** Where it happened. The first lines of a stack repeat the error's message. */
const stackOf = (error: unknown) => {
  const lines = error instanceof Error ? (error.stack ?? '').split('\n') : []
  return lines.filter(line => /^\s+at |@\S*:\d+:\d+$/.test(line)).join('\n')
}

/**
 * Goes the way of a real report, the last look included, but ends in the device's log and in the developer's record. In
 * production the log learns of nothing but the place.
 */
export const logReport = (
  level: 'error' | 'warn',
  error: unknown,
  report: ErrorReport,
  { beforeSend, environment }: Partial<ErrorReportingSettings>,
) => {
  const whole = { ...report, message: error instanceof Error ? error.message : String(error) }
  const passed = beforeSend ? beforeSend(whole) : whole
  if (!passed) return
  record('errorReports', passed)
  const { message, extra } = passed
  if (environment === 'production') console[level](extra?.place ?? message)
  else console[level](...[message, extra, stackOf(error)].filter(Boolean))
}
