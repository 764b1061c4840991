/*
 * Pins which typed days readBirthDate takes as a birth date, and in which order getDateOrder puts
 * the fields.
 */
import { getDateOrder, readBirthDate } from './birth-date'

/**
 * Months count from 0, so this is 15 June 2024 at noon: the 15th, read as midnight, still passes
 * and the 16th does not.
 */
const now = new Date(2024, 5, 15, 12)

test.each([
  ['5', '3', '2021', '2021-03-05'],
  ['29', '02', '2024', '2024-02-29'],
  ['29', '02', '2023', undefined],
  ['31', '04', '2022', undefined],
  ['0', '01', '2022', undefined],
  ['01', '13', '2022', undefined],
  ['15', '06', '2024', '2024-06-15'],
  ['16', '06', '2024', undefined],
  ['01', '01', '20', undefined],
  ['01', '01', '0020', undefined],
  ['1.', '01', '2022', undefined],
])('day %s, month %s, year %s is saved as %s', (dd, mm, yyyy, saved) => {
  expect(readBirthDate({ dd, mm, yyyy }, now)).toBe(saved)
})

test.each([
  ['sv', 'yyyy mm dd'],
  ['en', 'mm dd yyyy'],
  ['ca', 'dd mm yyyy'],
  [undefined, 'dd mm yyyy'],
])('owners in the market "%s" write %s', (market, order) => {
  expect(getDateOrder(market).join(' ')).toBe(order)
})
