/*
 * Turns raw weighings into dated points in order of time, and thins out long histories to one
 * point a month.
 */
import { isoDay } from '~/packages/localisation'
import { monthOf, startOfDay } from './calendar'
import { MONTHS_LIMIT_FOR_AVERAGE } from './chart-constants'
import type { ExtendedDataPoint, RawDataPoint } from './chart-types'
import { groupDataByMonth } from './group-data'

const toPoint = ({ date, value }: RawDataPoint): ExtendedDataPoint => ({
  timestamp: startOfDay(date),
  value,
  isAverage: 0,
  date,
})

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/**
 * Weighings of 1400 on the 8th and 1500 on the 12th become 1450 on the 10th. A month with a single
 * weighing keeps its own day and isn't marked as an average.
 */
const averageOf = (points: ExtendedDataPoint[]): ExtendedDataPoint => {
  if (points.length === 1) return points[0]!
  const date = isoDay(new Date(mean(points.map(({ timestamp }) => timestamp))))
  return { timestamp: startOfDay(date), value: mean(points.map(({ value }) => value)), isAverage: 1, date }
}

interface Weighings {
  rawDataPoints: RawDataPoint[]
  /** Over a long time, makes one point of each month. */
  useAverage: boolean
}

/** The points of the line, the oldest first. */
export const convertRawDataPoints = ({ rawDataPoints, useAverage }: Weighings) => {
  const points = rawDataPoints
    .map(toPoint)
    .filter(({ timestamp }) => !Number.isNaN(timestamp))
    .toSorted((one, other) => one.timestamp - other.timestamp)
  const [first, last] = [points[0], points.at(-1)]
  if (!useAverage || !first || !last) return points
  // January to the next January is 12 months and keeps each weighing; one month more and the
  // averages begin.
  if (monthOf(last.timestamp) - monthOf(first.timestamp) <= MONTHS_LIMIT_FOR_AVERAGE) return points

  // The groups come newest first, so they are turned round to keep the line running from left to
  // right.
  return groupDataByMonth(points)
    .toReversed()
    .map(({ values }) => averageOf(values))
}
