import type { MeasurementSystem } from '~/packages/constants'
import { readTypedNumber } from './typed-number'

/** In the unit that is shown: centimetres or inches. */
const HEIGHT_LIMITS = {
  metric: { min: 35, max: 225 },
  imperial: { min: 13, max: 89 },
}

export const isHeightAccepted = (typed: string, measurementSystem: MeasurementSystem) => {
  const { min, max } = HEIGHT_LIMITS[measurementSystem]
  const height = readTypedNumber(typed)
  return height !== undefined && height >= min && height <= max
}
