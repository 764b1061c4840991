/*
 * Turns stored weights and heights into short texts for the owner's measurement system, taking the
 * figure and the unit from separate helpers in `./units`, which must be given the same system to
 * agree.
 */
import type { MeasurementSystem } from '~/packages/constants'
import { convertHeightUnit, convertWeightFromGrams, getHeightUnit, getWeightUnit } from './units'

interface Weight {
  weightInGrams?: number | null
  animalTypeKey?: string
  measurementSystem: MeasurementSystem
}

interface Height {
  /** In centimetres. */
  height?: number | null
  measurementSystem: MeasurementSystem
}

/** "12.5 kg" */
export const formatWeight = ({ weightInGrams, ...measured }: Weight) => {
  // `Number` drops trailing zeros if the conversion gives text: "12.50" is shown as 12.5.
  const weight = convertWeightFromGrams(measured.measurementSystem, measured.animalTypeKey, weightInGrams)
  return `${Number(weight)} ${getWeightUnit(measured)}`
}

/** "60 cm" */
export const formatHeight = ({ height, measurementSystem }: Height) => {
  // A missing height counts as 0, so it is shown as a zero with its unit, not as nothing.
  const shown = measurementSystem === 'imperial' ? convertHeightUnit(height ?? 0, 'inch') : (height ?? 0)
  return `${shown} ${getHeightUnit({ measurementSystem })}`
}
