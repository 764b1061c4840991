import { useRef, useState } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import {
  isRefused,
  useCreateAnimalMutation,
  useGetAnimalListState,
  useLazyGetAnimalListQuery,
  useUpdateAnimalMutation,
  type Animal,
} from '~/packages/service-access'

/**
 * Registers a pet. One of this name that the wizard has made already is gone on with, whether the owner came back or its
 * answer was late or got lost, and is called what it is called now. The earlier pets are others.
 */
export const useRegisterAnimal = (earlierPets?: number[]) => {
  const [createAnimal] = useCreateAnimalMutation()
  const [updateAnimal] = useUpdateAnimalMutation()
  const [getAnimals] = useLazyGetAnimalListQuery()
  const { data: knownPets } = useGetAnimalListState()
  const [error, setError] = useState<unknown>()
  const hasLostAnswer = useRef(false)

  const correct = async (pet: Animal, name: string, animalTypeId: number) => {
    if (pet.name.trim() === name && pet.animalType.id === animalTypeId) return pet
    const correction = await updateAnimal({ id: pet.id, params: { name, animalTypeId } })
    setError(correction.error)
    return correction.data
  }

  const register = async (typed: string, animalTypeId: number) => {
    const name = typed.trim()
    const findMade = (pets: Animal[] = []) =>
      pets.find(pet => earlierPets?.includes(pet.id) === false && pet.name.trim().toLowerCase() === name.toLowerCase())
    const askForMade = async () => findMade((await getAnimals()).data)

    setError(undefined)
    const made = findMade(knownPets) ?? (hasLostAnswer.current ? await askForMade() : undefined)
    if (made) return correct(made, name, animalTypeId)

    const { data: created, error: failure } = await createAnimal({ name: typed, animalTypeId })
    hasLostAnswer.current = !!failure && !isRefused(failure)
    if (created) {
      handleEventTracker('pet_created')
      return created
    }
    const madeMeanwhile = isRefused(failure) ? await askForMade() : undefined
    if (madeMeanwhile) return correct(madeMeanwhile, name, animalTypeId)
    setError(failure)
    return undefined
  }
  return { register, error }
}
