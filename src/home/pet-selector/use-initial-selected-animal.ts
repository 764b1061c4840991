import { useEffect, useEffectEvent, useState } from 'react'
import type { Animal } from '~/packages/service-access'

interface Choice {
  animals: Animal[]
  isLoadingAnimals: boolean
  /** Chooses the pet and selects it. */
  getDefaultSelectedPetId: () => Promise<number | null>
}

/** The pet with which the home screen opens: undefined until it is decided, null when there is none to choose. */
export const useInitialSelectedAnimal = ({ animals, isLoadingAnimals, getDefaultSelectedPetId }: Choice) => {
  const [decidedId, setDecidedId] = useState<number | null>()
  const decide = useEffectEvent(() => void getDefaultSelectedPetId().then(setDecidedId))

  // Pets may also come later, such as those that the insurer sends again.
  const isOpen = !isLoadingAnimals && !decidedId
  useEffect(() => {
    if (isOpen) decide()
  }, [isOpen, animals])

  if (decidedId === undefined) return undefined
  return animals.find(({ id }) => id === decidedId) ?? null
}
