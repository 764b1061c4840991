/*
 * Chooses where the time axis has its ticks, how they are labelled and how much room is left
 * before the first. A page takes its ticks from its own bounds, while the whole history runs from
 * the first weighing to just past today, with coarser labels the longer it is. The layout scales
 * the line by these ticks, so moving one also moves the points.
 */
import { dayOfMonth, monthOf, startOfDay } from './calendar'
import { EMPTY_GROUP_RANGE, MONTHS_LIMIT_FOR_ABBREVIATION, MONTHS_LIMIT_FOR_AVERAGE } from './chart-constants'
import type { ChartRange, ExtendedDataPoint, GroupRange } from './chart-types'
import {
  formatXAxisTickLabelToAbbreviatedMonth,
  formatXAxisTickLabelToShortMonth,
  formatXAxisTickLabelToYear,
} from './tick-labels'

interface TimeAxis {
  tickValues: number[]
  formatXLabel: (timestamp: number) => string
  /** Room before the first tick. */
  domainPadding?: { left: number }
}

interface Points {
  dataPoints: Pick<ExtendedDataPoint, 'date'>[]
}

interface Page {
  groupRange: GroupRange
}

/**
 * NaN stands for no weighings, where Math.min alone would give Infinity. It passes through the
 * month arithmetic, and the tick builders answer it with an empty list.
 */
const earliestOf = ({ dataPoints }: Points) =>
  dataPoints.length > 0 ? Math.min(...dataPoints.map(({ date }) => startOfDay(date))) : NaN

/** The first days of these months. */
const firstDays = (first: number, last: number) =>
  Number.isNaN(first) ? [] : Array.from({ length: last - first + 1 }, (_, step) => dayOfMonth(first + step, 1))

interface Months extends Points {
  addOneMonthBefore?: boolean
  addOneMonthAfter?: boolean
}

export const createXAxisTicksByMonths = ({ dataPoints, addOneMonthBefore, addOneMonthAfter = true }: Months) =>
  firstDays(
    monthOf(earliestOf({ dataPoints })) - (addOneMonthBefore ? 1 : 0),
    monthOf(Date.now()) + (addOneMonthAfter ? 1 : 0),
  )

/**
 * Runs to the start of next year, so that this year's weighings have room: from 2022, seen in
 * 2025, the ticks are 2022 to 2026.
 */
export const createXAxisTicksByYears = (points: Points) => {
  const first = new Date(earliestOf(points)).getFullYear()
  const last = new Date().getFullYear() + 1
  return Number.isNaN(first)
    ? []
    : Array.from({ length: last - first + 1 }, (_, step) => dayOfMonth((first + step) * 12, 1))
}

export const getXAxisTicksAndFormatterForAllTimeRange = ({ dataPoints }: Points): TimeAxis => {
  // Without weighings this is NaN, both comparisons below fail, and the axis by years returns no
  // ticks.
  const months = monthOf(Date.now()) - monthOf(earliestOf({ dataPoints }))
  if (months <= MONTHS_LIMIT_FOR_AVERAGE)
    return {
      tickValues: createXAxisTicksByMonths({ dataPoints }),
      formatXLabel: timestamp => formatXAxisTickLabelToShortMonth({ timestamp }),
      domainPadding: { left: 20 },
    }
  if (months <= MONTHS_LIMIT_FOR_ABBREVIATION) {
    // A history of 18 months gets 21 ticks: its 19 calendar months, one before and one after. The
    // one before only makes room at the left, so its label is hidden and no padding is needed.
    const ticks = createXAxisTicksByMonths({ dataPoints, addOneMonthBefore: true })
    return {
      tickValues: ticks,
      formatXLabel: timestamp => formatXAxisTickLabelToAbbreviatedMonth({ timestamp, ticks, hideTicks: ['first'] }),
    }
  }
  return {
    tickValues: createXAxisTicksByYears({ dataPoints }),
    formatXLabel: timestamp => formatXAxisTickLabelToYear({ timestamp }),
    domainPadding: { left: 20 },
  }
}

export const getXAxisTicksForYearRange = ({ groupRange: { start, end } }: Page): TimeAxis => {
  // The start is the last day of the month before, hence the 1 added to it. The 1 added to the end
  // gives a closing tick: the fourth quarter has October, November, December and an unlabelled
  // January.
  const ticks = firstDays(monthOf(start) + 1, monthOf(end) + 1)
  return {
    tickValues: ticks,
    formatXLabel: timestamp => formatXAxisTickLabelToShortMonth({ timestamp, ticks, hideTicks: ['last'] }),
    domainPadding: { left: 20 },
  }
}

export const getXAxisTicksForMonthTimeRange = ({ groupRange: { end } }: Page): TimeAxis => {
  const lastDay = new Date(end).getDate()
  // In a February of 28 days the last day is already in the list, and the set keeps it from
  // becoming a second tick at the same place.
  const ticks = [...new Set([1, 7, 14, 21, 28, lastDay])].map(day => dayOfMonth(monthOf(end), day))
  return {
    tickValues: ticks,
    // The last tick closes the page and stays blank, so a month of 31 days shows 1, 7, 14, 21 and
    // 28.
    formatXLabel: timestamp => (timestamp === ticks.at(-1) ? '' : String(new Date(timestamp).getDate())),
    domainPadding: { left: 10 },
  }
}

interface Drawn extends Points {
  range?: ChartRange
  groupRange?: GroupRange
}

export const createXAxisTicksByRange = ({ dataPoints, range, groupRange = EMPTY_GROUP_RANGE }: Drawn): TimeAxis => {
  if (range === 'year' || range === 'quarter') return getXAxisTicksForYearRange({ groupRange })
  if (range === 'month') return getXAxisTicksForMonthTimeRange({ groupRange })
  return getXAxisTicksAndFormatterForAllTimeRange({ dataPoints })
}
