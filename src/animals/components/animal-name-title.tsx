import { createHeaderTitle } from '~/packages/navigation'
import { useGetAnimalQuery } from '~/packages/service-access'

interface Props {
  animalId: number
  toTitle: (name: string) => string
}

const AnimalNameTitle = ({ animalId, toTitle }: Props) => {
  const { currentData: animal } = useGetAnimalQuery(animalId)
  return animal ? createHeaderTitle(toTitle(animal.name))() : null
}

/** A header's title: the pet's name, or what is made of it, once it is known. */
export const animalNameTitle =
  (params?: object, toTitle: Props['toTitle'] = name => name) =>
  () => <AnimalNameTitle animalId={(params as { animalId: number }).animalId} toTitle={toTitle} />
