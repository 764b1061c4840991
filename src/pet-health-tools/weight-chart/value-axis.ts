import type { ExtendedDataPoint } from './chart-types'

interface Values {
  dataPoints: Pick<ExtendedDataPoint, 'value'>[]
  ticksInBetweenCount?: number
  /** How much room the line has above and below, as a share of its height. */
  limitsOuterPercentage?: number
}

/** Two even numbers around all weights, and what lies between them. */
export const getYAxisTicks = ({ dataPoints, ticksInBetweenCount = 1, limitsOuterPercentage = 0.2 }: Values) => {
  if (dataPoints.length === 0) return []
  const values = dataPoints.map(({ value }) => value)
  const [lightest, heaviest] = [Math.min(...values), Math.max(...values)]
  const room = limitsOuterPercentage * Math.max(1, heaviest - lightest)
  const low = Math.floor((lightest - room) / 2) * 2
  const high = Math.ceil((heaviest + room) / 2) * 2
  const step = (high - low) / (ticksInBetweenCount + 1)
  return Array.from({ length: ticksInBetweenCount + 2 }, (_, tick) => low + tick * step)
}
