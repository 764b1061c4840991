import { isoDay, twoDigits } from './days'
import { uses24HourClock } from './device-clock'
import { readDate, type DateInput } from './read-date'

const hourMinute = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`

/** "14:05" or "02:05 PM", as the device is set. */
export const formatToStringHour = (input: DateInput) => {
  const date = readDate(input)
  if (!date) return ''
  if (uses24HourClock()) return hourMinute(date)
  const hour = date.getHours()
  return `${twoDigits(hour % 12 || 12)}:${twoDigits(date.getMinutes())}\u00a0${hour < 12 ? 'AM' : 'PM'}`
}

/** The pattern of a full date and time, as the device is set. */
export const getStringDateFormatter = () => (uses24HourClock() ? 'dd MMMM yyyy HH:mm' : 'dd MMMM yyyy hh:mm a')

/** "2026-03-07 09:05", by this device; without a date the present moment. */
export const formatYearMonthDayHourMinute = (date = new Date()) => `${isoDay(date)} ${hourMinute(date)}`
