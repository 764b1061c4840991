/*
 * Builds sample weight histories of different lengths, so that the chart's ways of labelling and
 * averaging can each be seen.
 */
import type { RawDataPoint } from './chart-types'

const weighings = (...points: [date: string, grams: number][]): RawDataPoint[] =>
  points.map(([date, value]) => ({ date, value }))

export const rawLessThan6Months = weighings(
  ['2025-01-08', 1400],
  ['2025-02-08', 1200],
  ['2025-03-07', 1800],
  ['2025-04-12', 1000],
)

export const rawSixToTwelveMonths = weighings(
  ['2025-01-08', 1400],
  ['2025-03-08', 1100],
  ['2025-06-07', 1500],
  ['2025-09-08', 1300],
  ['2025-11-12', 1700],
)

/**
 * Spans 19 months, so the chart averages by month: the two October weighings of 1400 and 1500
 * become one point of 1450.
 */
export const rawTwoYears = weighings(
  ['2024-01-08', 1400],
  ['2024-02-08', 1400],
  ['2024-09-07', 1000],
  ['2024-10-08', 1400],
  ['2024-10-12', 1500],
  ['2025-01-08', 1200],
  ['2025-02-08', 1000],
  ['2025-08-07', 1500],
)

export const rawMoreThanTwoYears = weighings(
  ['2022-03-08', 900],
  ['2023-05-08', 1200],
  ['2024-07-07', 1400],
  ['2025-01-08', 1500],
  ['2026-09-07', 1800],
  ['2027-02-12', 1600],
)

/**
 * Steps 0, 1 and 2 give months 01, 03 and 05. Six values reach November, and a seventh would ask
 * for month 13, so pass six at most.
 */
const everySecondMonth = (year: number, ...grams: number[]) =>
  grams.map((value, step): RawDataPoint => ({ date: `${year}-${String(1 + 2 * step).padStart(2, '0')}-15`, value }))

export const rawThreeYearsSixPerYear = [
  ...everySecondMonth(2023, 1000, 1400, 1200, 1600, 1300, 1500),
  ...everySecondMonth(2024, 1100, 1700, 1400, 1900, 1600, 1800),
  ...everySecondMonth(2025, 1200, 1800, 1500, 2000, 1700, 1900),
]

/** Histories to look at the chart with, in grams. */
export const MOCKS = {
  rawLessThan6Months,
  rawSixToTwelveMonths,
  rawTwoYears,
  rawMoreThanTwoYears,
  rawThreeYearsSixPerYear,
}
