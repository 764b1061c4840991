import { createHeaderTitle } from '~/packages/navigation'
import { useGetAnimalQuery } from '~/packages/service-access'

const AnimalNameTitle = ({ animalId }: { animalId: number }) => {
  const { currentData: animal } = useGetAnimalQuery(animalId)
  return animal ? createHeaderTitle(animal.name)() : null
}

/** A header's title: the pet's name, once it is known. */
export const animalNameTitle = (params?: object) => () => (
  <AnimalNameTitle animalId={(params as { animalId: number }).animalId} />
)
