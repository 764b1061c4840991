import type { ChartRange } from './chart-types'

/** Below "features.animal_health.charts". */
export const RANGE_TEXTS = {
  month: 'ranges.month',
  quarter: 'ranges.quarter',
  year: 'ranges.year',
  allTime: 'ranges.all_time',
} as const satisfies Record<ChartRange, string>
