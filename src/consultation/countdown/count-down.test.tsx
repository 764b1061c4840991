/*
 * Checks the countdown against a faked clock: a case puts the time somewhere around the booked
 * start, lets a tick pass and reads the text shown. The last test checks the sector's path by
 * itself.
 */
import { act, render, screen } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { CountDownTimer } from './count-down-timer'
import { describeArc } from './describe-arc'

const minute = 60_000
const booked = Date.parse('2026-03-01T14:00:00Z')

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['the vet can’t be seen yet', 4 * minute, { callActive: false }, null],
  ['the booked time has not come', -2 * minute, {}, null],
  ['the call began four minutes late', 4 * minute, {}, '6 min'],
  ['a minute and a second are left', 9 * minute - 1000, {}, '2 min'],
  ['the last second runs', 10 * minute - 1000, {}, '1 min'],
  ['the time is over', 11 * minute, {}, 'Out of time'],
  ['nothing was booked', 4 * minute, { bookingTime: undefined }, '10 min'],
])('what is left of ten minutes when %s', (_name, sinceBooking, given, shown) => {
  // One second early, because the first tick comes after 1000 ms and the faked clock moves with
  // it. So 9 * minute - 1000 leaves 61 seconds at the tick, which are rounded up to 2 min.
  jest.setSystemTime(booked + sinceBooking - 1000)
  render(<CountDownTimer callActive bookingTime={new Date(booked).toISOString()} {...given} />)
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.queryByTestId('timer')?.textContent ?? null).toBe(shown)
})

test('a phone that slept shows the right time when it wakes', () => {
  jest.setSystemTime(booked)
  render(<CountDownTimer callActive bookingTime={new Date(booked).toISOString()} slotDuration={15} />)
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByTestId('timer').textContent).toBe('15 min')
  // Moves the clock without running the ticks between. The next tick finds 10:01 gone of 15
  // minutes, so 299 seconds are left, shown as 5 min.
  jest.setSystemTime(booked + 10 * minute)
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByTestId('timer').textContent).toBe('5 min')
})

test('a quarter that is left is the one at the top right', () => {
  // The cosine of a right angle isn't exactly 0 in floating point, so fractions are rounded before
  // the paths are compared.
  const rounded = describeArc(15, 15, 15, 0, 90).replace(/\d+\.\d+/g, number => String(Math.round(Number(number))))
  expect(rounded).toBe('M 30 15 A 15 15 0 0 0 15 0 L 15 15 L 30 15')
})
