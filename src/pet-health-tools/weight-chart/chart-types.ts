import type { RawDataPoint } from '../read-weight-history'

export type { RawDataPoint }

export type ChartRange = 'allTime' | 'year' | 'quarter' | 'month'

export type CustomFontTypes = 'Maison' | 'Hn' | 'Inter'

/** A point of the line. */
export interface ExtendedDataPoint {
  /** Midnight of its day, on this device. */
  timestamp: number
  /** In the unit that is shown. */
  value: number
  /** 1 for the average of several weighings. */
  isAverage: 0 | 1
  date: string
}

/** Bounds a page: from the last day before it to its last day. */
export interface GroupRange {
  start: number
  end: number
}

export interface GroupedDataPoints<Point = RawDataPoint> {
  values: Point[]
  groupRange: GroupRange
}
