import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import type { MeasurementSystem } from '~/packages/constants'
import { asyncStore } from '~/packages/storage'
import { featureConfigurations } from '~/packages/theme'
import { getMeasurementSystemByMarket } from '~/packages/service-access'

export const PERSISTED_SELECTED_MEASUREMENT_UNIT = 'persistedSelectedMeasurementUnit'

const isSystem = (text: string | null): text is MeasurementSystem => text === 'metric' || text === 'imperial'

/** The units in which weights are shown: those of the market, or those that the owner chose last. */
export const useWeightMeasurementUnit = () => {
  const [measurementSystem, showIn] = useState(useSelector(getMeasurementSystemByMarket))
  const isPicked = useRef(false)

  useFocusEffect(
    useCallback(() => {
      if (!featureConfigurations.animals.selectableWeightMeasurementUnit) return
      let isFocused = true
      asyncStore.getItem(PERSISTED_SELECTED_MEASUREMENT_UNIT).then(
        // A dialog that closes brings the focus back too: what the owner has picked here holds.
        stored => isFocused && !isPicked.current && isSystem(stored) && showIn(stored),
        () => {}, // the units of the market do as well
      )
      return () => {
        isFocused = false
      }
    }, []),
  )

  const setMeasurementSystem = (picked: MeasurementSystem) => {
    isPicked.current = true
    showIn(picked)
  }

  return { measurementSystem, setMeasurementSystem }
}
