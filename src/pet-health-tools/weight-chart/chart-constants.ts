import type { GroupRange } from './chart-types'

/** The plot, and the bands above and below it. */
export const CHART_SIZE = { height: 200, paddingTop: 50, paddingBottom: 18 }

export const EMPTY_GROUP_RANGE: GroupRange = { start: 0, end: 0 }

/** Up to so many months each has its short name, and each weighing a point. */
export const MONTHS_LIMIT_FOR_AVERAGE = 12
/** Up to so many months each has the first letter of its name; above that the years are named. */
export const MONTHS_LIMIT_FOR_ABBREVIATION = 24
