import { useState } from 'react'
import { useDefaultSelectedPet, usePetSelectorController, type Animal } from '~/packages/service-access'
import { useInitialSelectedAnimal } from './use-initial-selected-animal'

/** A pet that was pressed shows at least so long that it loads: a flash of the ring would look like a fault. */
const SHORTEST_BUSY_MS = 500

interface Props {
  animals: Animal[]
  isLoadingAnimals: boolean
  onAnimalSelect: (pet: Animal) => void
  initialSelectedPetId?: number
  homeScrollToTop?: () => void
}

/** Which pet is marked in the row, and what happens when the owner, or another screen, turns to one. */
export const usePetSelection = ({
  animals,
  isLoadingAnimals,
  onAnimalSelect,
  initialSelectedPetId,
  homeScrollToTop,
}: Props) => {
  const { getDefaultSelectedPetId, setDefaultSelectedPetId } = useDefaultSelectedPet(
    animals,
    onAnimalSelect,
    initialSelectedPetId,
  )
  const initialSelectedAnimal = useInitialSelectedAnimal({ animals, isLoadingAnimals, getDefaultSelectedPetId })
  const [chosenId, setChosenId] = useState<number>()
  const [isBusy, setIsBusy] = useState(false)
  const selectedId = chosenId ?? initialSelectedAnimal?.id

  const select = (pet: Animal) => {
    setChosenId(pet.id)
    setIsBusy(true)
    // The mark moves before the rest of the screen is drawn for the pet.
    setTimeout(() => {
      setDefaultSelectedPetId(pet.id)
      onAnimalSelect(pet)
    })
    setTimeout(() => setIsBusy(false), SHORTEST_BUSY_MS)
  }

  usePetSelectorController(pet => {
    homeScrollToTop?.()
    const next = pet ?? animals.find(({ id }) => id === selectedId)
    if (next) select(next)
  })

  return { isUndecided: initialSelectedAnimal === undefined, selectedId, isBusy, select }
}
