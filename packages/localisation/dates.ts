import { uses24HourClock } from './device-clock'
import i18n from './i18n'
import { localeOf, type AvailableLanguages } from './languages'
import { readDate, type DateInput } from './read-date'
import { unbroken } from './unbroken'

type Fields = Omit<Intl.DateTimeFormatOptions, 'timeZone'>

/** A date without a time, such as a birthday, is the same day everywhere. */
const isCalendarDate = (date: DateInput) => typeof date === 'string' && /^\d{4}-\d\d-\d\d$/.test(date)

/** A date stays on one line, and so does a time: only between them a line may end. */
const keepTogether = (parts: Intl.DateTimeFormatPart[]) =>
  parts
    .map(({ value }, position) => {
      const text = unbroken(value)
      return parts[position + 1]?.type === 'hour' ? text.replace('\u00a0', ' ') : text
    })
    .join('')

const format = (date: DateInput, language = i18n.language, timeZone: string | undefined, fields: Fields) => {
  const zone = isCalendarDate(date) ? 'UTC' : timeZone
  // Fails for an unknown zone: who passes one has another way to write the date.
  const formatter = new Intl.DateTimeFormat(localeOf(language), { ...fields, timeZone: zone })
  const moment = readDate(date)
  return moment ? keepTogether(formatter.formatToParts(moment)) : ''
}

/** Day, month, year and time in numbers. */
export const formatDate = (date: DateInput, language?: AvailableLanguages, timeZone?: string) =>
  format(date, language, timeZone, {
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  })

/** "7 Mar" */
export const formatDayMonth = (date: DateInput, language?: AvailableLanguages, timeZone?: string) =>
  format(date, language, timeZone === 'US/Pacific' ? 'America/Los_Angeles' : timeZone, {
    day: 'numeric',
    month: 'short',
  })

/** "7 March", the day in Toronto. */
export const intlFormatDayMonth = (date: DateInput, language?: AvailableLanguages) =>
  format(date, language, 'America/Toronto', { month: 'long', day: 'numeric' })

/** "7 March", the day on this device. */
export const formatDayLongMonth = (date: DateInput) =>
  format(date, undefined, undefined, { month: 'long', day: 'numeric' })

export const formatHourMinute = (date: DateInput, language?: AvailableLanguages, timeZone?: string) =>
  format(date, language, timeZone, { hour: 'numeric', minute: 'numeric' })

/** "7 March 2026" */
export const formatLongDate = (date: DateInput) =>
  format(date, undefined, undefined, { year: 'numeric', month: 'long', day: 'numeric' })

/** "07/03/2026", in the order of the language */
export const formatYearMonthDay = (date: DateInput, language?: AvailableLanguages, timeZone?: string) =>
  format(date, language, timeZone, { year: 'numeric', month: 'numeric', day: 'numeric' })

/** "7 March 2026 at 14:05", by the device's clock. */
export const formatToStringDate = (
  date: DateInput,
  language?: AvailableLanguages,
  timeZone?: string,
  withTime = true,
  month: 'long' | 'short' = 'long',
) =>
  format(date, language, timeZone, {
    year: 'numeric',
    month,
    day: 'numeric',
    ...(withTime && { hour: 'numeric', minute: 'numeric', hourCycle: uses24HourClock() ? 'h23' : 'h12' }),
  })
