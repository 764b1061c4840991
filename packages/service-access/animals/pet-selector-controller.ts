import { useCallback, useEffect } from 'react'
import type { Animal } from './animal'

type Reselect = (animal?: Animal) => void

/** Lets others choose a pet again in the selector that is on the screen. */
export const PET_SELECTOR_CONTROLLER: { reselectAnimal?: Reselect } = {}

export const usePetSelectorController = (handler?: Reselect) => {
  useEffect(() => {
    if (!handler) return
    PET_SELECTOR_CONTROLLER.reselectAnimal = handler
    return () => {
      PET_SELECTOR_CONTROLLER.reselectAnimal = undefined
    }
  }, [handler])

  return { reselectAnimal: useCallback<Reselect>(animal => PET_SELECTOR_CONTROLLER.reselectAnimal?.(animal), []) }
}
