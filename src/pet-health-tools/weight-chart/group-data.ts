/*
 * Sorts points into calendar periods of a fixed number of months, each with its bounds.
 */
import { dayOfMonth, monthOf, startOfDay } from './calendar'
import type { GroupedDataPoints, RawDataPoint } from './chart-types'

/** The newest period first. One without weighings has no group. */
const groupDataBy =
  (months: number) =>
  <Point extends RawDataPoint>(points: Point[]) => {
    const periods = new Map<number, Point[]>()
    for (const point of points) {
      // November 2025 is month 24310, which divided by 3 gives quarter 8103. That starts at month
      // 24309, October, so its bounds are 30 September and 31 December. An unreadable date gives
      // NaN and is left out.
      const period = Math.floor(monthOf(startOfDay(point.date)) / months)
      const values = periods.get(period)
      if (values) values.push(point)
      else if (!Number.isNaN(period)) periods.set(period, [point])
    }
    return [...periods]
      .toSorted(([one], [other]) => other - one)
      .map(([period, values]): GroupedDataPoints<Point> => ({
        values,
        groupRange: { start: dayOfMonth(period * months, 0), end: dayOfMonth((period + 1) * months, 0) },
      }))
  }

export const groupDataByYear = groupDataBy(12)
export const groupDataByQuarter = groupDataBy(3)
export const groupDataByMonth = groupDataBy(1)
