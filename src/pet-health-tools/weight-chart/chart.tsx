import { useMemo } from 'react'
import type { MeasurementSystem } from '~/packages/constants'
import { convertWeightFromGrams } from '~/packages/localisation'
import { CartesianChart } from './cartesian-chart'
import type { RawDataPoint } from './chart-types'

interface Props {
  hide: boolean
  /** In grams, the oldest first. */
  weightTrackingData?: RawDataPoint[]
  animalTypeKey?: string
  measurementSystem: MeasurementSystem
  weightUnit: string
  /** A weight that was logged just now, in grams. */
  newTrackedPoint?: RawDataPoint
}

/** The pet's weights in the owner's unit. */
export const Chart = ({
  hide,
  weightTrackingData = [],
  animalTypeKey = 'dog',
  measurementSystem,
  weightUnit,
  newTrackedPoint,
}: Props) => {
  const points = useMemo(() => {
    // Once the service has it, it is part of the history.
    const isNew = newTrackedPoint && weightTrackingData.every(({ date }) => date !== newTrackedPoint.date)
    return [...weightTrackingData, ...(isNew ? [newTrackedPoint] : [])].map(({ date, value }) => ({
      date,
      value: Number(convertWeightFromGrams(measurementSystem, animalTypeKey, value) ?? 0),
    }))
  }, [weightTrackingData, newTrackedPoint, animalTypeKey, measurementSystem])

  return hide || points.length === 0 ? null : <CartesianChart data={points} unit={weightUnit} />
}
