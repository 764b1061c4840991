export { useAnimalHeightInput } from './use-animal-height-input'
export { useAnimalWeightInput } from './use-animal-weight-input'
export { PERSISTED_SELECTED_MEASUREMENT_UNIT, useWeightMeasurementUnit } from './use-weight-measurement-unit'
