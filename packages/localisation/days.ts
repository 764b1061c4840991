import { t } from './i18n'

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const

export const twoDigits = (value: number) => String(value).padStart(2, '0')

/** "2026-03-09", the day on this device. */
export const isoDay = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`

/** The same time of day, that many days from now. */
export const getXDaysLater = (days: number) => {
  const date = new Date()
  date.setDate(date.getDate() + days)
  return date
}

/** "Mon, 09 Mar 2026 08:30:00 GMT" */
export const getXDaysLaterUTC = (days: number) => getXDaysLater(days).toUTCString()

export const getFormattedXDaysLater = (days: number) => isoDay(getXDaysLater(days))

/** "Today", "Tomorrow" or the name of the weekday. */
export const getPrettifiedDay = (daysFromToday: number) => {
  const weekday = weekdays[getXDaysLater(daysFromToday).getDay() as 0]
  const day = daysFromToday === 0 ? 'today' : daysFromToday === 1 ? 'tomorrow' : weekday
  return t(`utilities.internationalization.getPrettifiedDay.${day}`)
}
