import { Sentry } from '~/packages/monitoring'

/** A moment, as a date or in words that name it, or a calendar date such as "2020-05-01". */
export type DateInput = Date | string

/** Nothing for a date that can't be read, which is reported: the screen shows none in its place. */
export const readDate = (input: DateInput) => {
  const date = new Date(input)
  if (!Number.isNaN(date.getTime())) return date
  Sentry.captureMessage('A date could not be read', { extra: { input } })
  return undefined
}
