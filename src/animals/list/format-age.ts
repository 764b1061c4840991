/*
 * Turns a birth date like "2023-06-01" into a short age in whole years of 365 days.
 */
import { t } from '~/packages/localisation'

const DAY_MS = 24 * 60 * 60 * 1000

/** "7 yr.", or an empty text for a date that can't be read. */
export const formatAge = (currentDate = new Date(), birthdate?: string | null) => {
  // A missing date or plain words leave the month undefined, so the date becomes NaN.
  const [year, month, day] = (birthdate ?? '').split('-').map(Number)
  const bornAt = Date.UTC(year ?? NaN, (month ?? NaN) - 1, day)
  if (Number.isNaN(bornAt)) return ''

  const firstBirthday = new Date(bornAt)
  // Needed beside the division: after 29 February, 365.5 days would already count as 1.
  firstBirthday.setFullYear(firstBirthday.getFullYear() + 1)
  const years = Math.floor((currentDate.getTime() - bornAt) / DAY_MS / 365)
  return `${currentDate < firstBirthday ? '< 1' : years} ${t('features.animals.years_abbreviation')}`
}
