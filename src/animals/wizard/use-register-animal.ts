import { useRef } from 'react'
import {
  isRefused,
  useCreateAnimalMutation,
  useGetAnimalListState,
  useLazyGetAnimalListQuery,
  type Animal,
} from '~/packages/service-access'

/** Registers a pet. One whose answer got lost may be there already: it is looked for before it is sent again. */
export const useRegisterAnimal = () => {
  const [createAnimal, { error }] = useCreateAnimalMutation()
  const [getAnimals] = useLazyGetAnimalListQuery()
  const { data: animals = [] } = useGetAnimalListState()
  /** The pets that there were before the answer that got lost. */
  const earlierPets = useRef<number[]>(undefined)

  const findUnheardOf = async (name: string, animalTypeId: number) => {
    const earlier = earlierPets.current
    if (!earlier) return undefined
    const { data: pets = [] } = await getAnimals()
    const isWanted = (pet: Animal) => pet.name.trim() === name.trim() && pet.animalType.id === animalTypeId
    return pets.find(pet => !earlier.includes(pet.id) && isWanted(pet))
  }

  const register = async (name: string, animalTypeId: number) => {
    const unheardOf = await findUnheardOf(name, animalTypeId)
    if (unheardOf) return unheardOf
    const answer = await createAnimal({ name, animalTypeId })
    if (answer.error && !isRefused(answer.error)) earlierPets.current ??= animals.map(({ id }) => id)
    return answer.data
  }
  return { register, error }
}
