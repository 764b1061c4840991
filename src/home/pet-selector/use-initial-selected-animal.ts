import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Animal } from '~/packages/service-access'

interface Choice {
  animals: Animal[]
  isLoadingAnimals: boolean
  selectedId?: number
  /** Chooses the pet and selects it. */
  getDefaultSelectedPetId: () => Promise<number | null>
}

/** Selects the pet with which the home screen opens, and another one when the selected pet is the owner's no longer. */
export const useInitialSelectedAnimal = ({
  animals,
  isLoadingAnimals,
  selectedId,
  getDefaultSelectedPetId,
}: Choice) => {
  const [isUndecided, setIsUndecided] = useState(true)
  const decide = useEffectEvent(() => void getDefaultSelectedPetId().then(() => setIsUndecided(false)))
  const listedId = useRef<number>(undefined)

  useEffect(() => {
    if (isLoadingAnimals) return
    if (animals.some(({ id }) => id === selectedId)) listedId.current = selectedId
    // A pet that was never in the list has just been added, and comes with the next one.
    else if (listedId.current === selectedId) decide()
  }, [isLoadingAnimals, animals, selectedId])

  return { isUndecided }
}
