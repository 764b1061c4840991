import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { trackingEvent } from '~/packages/analytics'
import { useBottomSheet } from '~/packages/navigation'
import { computeSnapPoints } from '~/packages/providers'
import { usePetSelectorController, type Animal } from '~/packages/service-access'
import { getAnimal, getService, setAnimal } from '~/src/services'
import type { SelectAnimalBottomSheetParams } from './sheet-params'
import { useListedAnimals } from './use-listed-animals'

/** The rows fade in before the sheet grows to their height. */
const GROW_DELAY_MS = 200
/** The owner sees the check mark move before the sheet goes. */
const CLOSE_DELAY_MS = 150

type SheetRoute = RouteProp<{ SelectAnimalBottomSheet: SelectAnimalBottomSheetParams }>

export const useSelectAnimalBottomSheet = () => {
  const {
    animals: given,
    selectedPetId,
    detailsType = 'age-and-breed',
    selectedService,
  } = useRoute<SheetRoute>().params
  const dispatch = useDispatch()
  const { ref: sheet, setSnapPoints } = useBottomSheet()
  const { reselectAnimal } = usePetSelectorController()
  const bookingPet = useSelector(getAnimal)
  const bookingService = useSelector(getService)
  const { animals: listed, failure, reload } = useListedAnimals(given, (selectedService ?? bookingService).key)
  const [firstSelectedId] = useState(selectedPetId ?? bookingPet.id)
  const [selectedAnimalId, setSelectedAnimalId] = useState(firstSelectedId)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const animals = useMemo(
    () => listed?.toSorted((one, other) => +(other.id === firstSelectedId) - +(one.id === firstSelectedId)),
    [listed, firstSelectedId],
  )

  const later = (delayMs: number, action: () => void) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(action, delayMs)
  }

  const hasGrown = useRef(!!given)
  const onListLayout = () => {
    if (!hasGrown.current) later(GROW_DELAY_MS, () => setSnapPoints?.(computeSnapPoints(animals?.length ?? 0)))
    hasGrown.current = true
  }

  const onAnimalPress = (animal: Animal) => {
    if (animal.id === selectedAnimalId) return
    trackingEvent('edit_selected_pet')
    dispatch(setAnimal(animal))
    reselectAnimal(animal)
    setSelectedAnimalId(animal.id)
    later(CLOSE_DELAY_MS, () => sheet?.current?.forceClose())
  }

  return { animals, selectedAnimalId, detailsType, onListLayout, onAnimalPress, failure, reload }
}
