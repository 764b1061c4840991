import { curveMonotoneX, line } from 'd3-shape'
import { CHART_SIZE } from './chart-constants'
import type { ChartRange, ExtendedDataPoint, GroupRange, RawDataPoint } from './chart-types'
import { convertRawDataPoints } from './convert-raw-data-points'
import { createXAxisTicksByRange } from './time-axis'
import { getYAxisTicks } from './value-axis'

/** A point of the line with its place in the graph. */
export interface PlacedPoint extends ExtendedDataPoint {
  x: number
  y: number
}

interface Graph {
  data: RawDataPoint[]
  range?: ChartRange
  groupRange?: GroupRange
  width: number
}

export const GRAPH_HEIGHT = CHART_SIZE.height + CHART_SIZE.paddingTop
/** The highest and the lowest of the level lines. */
const TOP = CHART_SIZE.paddingTop + 8
export const PLOT_BOTTOM = GRAPH_HEIGHT - CHART_SIZE.paddingBottom - 4
/** The weights stand at the right. */
export const AXIS_WIDTH = 28
const RIGHT_PADDING = 12

/** Nearer to each other than this, marks would hide the line. */
const ROOM_FOR_MARK = 4
/** A shorter line is hardly seen without marks: it keeps as many as a line of this length has room for. */
const VISIBLE_LENGTH = 60

const scale = ([from, until]: [number, number], [start, end]: [number, number]) => {
  const length = until - from || 1
  return (value: number) => start + ((value - from) / length) * (end - start)
}

const curveThrough = line<PlacedPoint>(
  ({ x }) => x,
  ({ y }) => y,
).curve(curveMonotoneX)

/** Where the line, its points and the labels of both axes stand. */
export const layOutGraph = ({ data, range, groupRange, width }: Graph) => {
  const dataPoints = convertRawDataPoints({ rawDataPoints: data, useAverage: true })
  const weights = getYAxisTicks({ dataPoints })
  const { tickValues, formatXLabel, domainPadding } = createXAxisTicksByRange({ dataPoints, range, groupRange })
  // The device's clock may be behind the last weighing.
  const times = [...tickValues, ...dataPoints.map(({ timestamp }) => timestamp)]
  const toX = scale(
    [Math.min(...times), Math.max(...times)],
    [domainPadding?.left ?? 0, width - AXIS_WIDTH - RIGHT_PADDING],
  )
  const toY = scale([weights[0] ?? 0, weights.at(-1) ?? 1], [PLOT_BOTTOM, TOP])
  const points = dataPoints.map((point): PlacedPoint => ({ ...point, x: toX(point.timestamp), y: toY(point.value) }))

  const length = (points.at(-1)?.x ?? 0) - (points[0]?.x ?? 0)

  return {
    points,
    /** The points have no room for marks. */
    isCrowded: Math.max(length, VISIBLE_LENGTH) < (points.length - 1) * ROOM_FOR_MARK,
    curve: curveThrough(points) ?? '',
    weightTicks: weights.map(weight => ({ y: toY(weight), label: String(weight) })),
    timeTicks: tickValues.map(timestamp => ({ x: toX(timestamp), label: formatXLabel(timestamp) })),
  }
}
