import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  getIsAnimalDisabled,
  useDefaultSelectedPet,
  usePetSelectorController,
  type Animal,
} from '~/packages/service-access'
import { useInitialSelectedAnimal } from './use-initial-selected-animal'

/** A pet that was pressed shows at least so long that it loads: a flash of the ring would look like a fault. */
const SHORTEST_BUSY_MS = 500

export interface PetChoice {
  animals: Animal[]
  isLoadingAnimals: boolean
  onAnimalSelect: (pet: Animal) => void
  /** The pet that a link or the screen before asks for. */
  initialSelectedPetId?: number
  /** It was taken into account: the same pet may be asked for again. */
  onInitialPetFollowed?: () => void
  homeScrollToTop?: () => void
}

/** Which pet is marked in the row, and what happens when the owner, or another screen, turns to one. */
export const usePetSelection = ({
  animals,
  isLoadingAnimals,
  onAnimalSelect,
  initialSelectedPetId,
  onInitialPetFollowed,
  homeScrollToTop,
}: PetChoice) => {
  const [selectedId, setSelectedId] = useState<number>()
  const [isBusy, setIsBusy] = useState(false)
  const selectDefault = (pet: Animal) => {
    onAnimalSelect(pet)
    setSelectedId(pet.id)
  }
  const { getDefaultSelectedPetId, setDefaultSelectedPetId } = useDefaultSelectedPet(
    animals,
    selectDefault,
    initialSelectedPetId,
  )
  const { isUndecided } = useInitialSelectedAnimal({ animals, isLoadingAnimals, selectedId, getDefaultSelectedPetId })

  const select = (pet: Animal) => {
    setSelectedId(pet.id)
    setIsBusy(true)
    // The mark moves before the rest of the screen is drawn for the pet.
    setTimeout(() => {
      setDefaultSelectedPetId(pet.id)
      onAnimalSelect(pet)
    })
    setTimeout(() => setIsBusy(false), SHORTEST_BUSY_MS)
  }

  const reselect = (pet = animals.find(({ id }) => id === selectedId)) => {
    homeScrollToTop?.()
    if (pet) select(pet)
  }
  usePetSelectorController(reselect)

  const wasDecided = useRef(false)
  const followLink = useEffectEvent((petId: number) => {
    const pet = animals.find(({ id }) => id === petId)
    if (pet && !getIsAnimalDisabled(pet)) reselect(pet)
  })
  const onFollowed = useEffectEvent(() => onInitialPetFollowed?.())
  useEffect(() => {
    if (isUndecided) return
    // The first choice has heeded it already. Later ones come while Home is open.
    if (initialSelectedPetId && wasDecided.current) followLink(initialSelectedPetId)
    if (initialSelectedPetId) onFollowed()
    wasDecided.current = true
  }, [isUndecided, initialSelectedPetId])

  return { isUndecided, selectedId, isBusy, select }
}
