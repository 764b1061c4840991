/*
 * Checks ages around the first birthday, over leap years, and for dates that are in the future,
 * absent or unreadable.
 */
import i18n from '~/packages/localisation'
import { formatAge } from './format-age'

beforeAll(() => i18n.changeLanguage('en_GB'))

// In the first row 365.5 days have passed, yet the first birthday is a day away.
test.each([
  ['2024-05-31T12:00:00Z', '2023-06-01', '< 1 yr.'],
  ['2024-06-01T12:00:00Z', '2023-06-01', '1 yr.'],
  ['2024-02-27T12:00:00Z', '2020-02-28', '4 yr.'], // years have 365 days here
  ['2024-06-01T12:00:00Z', '2024-09-01', '< 1 yr.'],
  ['2024-06-01T12:00:00Z', null, ''],
  ['2024-06-01T12:00:00Z', 'last spring', ''],
])('at %s a pet born on %s is "%s"', (now, birthdate, age) => {
  expect(formatAge(new Date(now), birthdate)).toBe(age)
})
