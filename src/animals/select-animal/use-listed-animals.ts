import { useEffect, useState } from 'react'
import { useGetUserQuery, useLazyGetAnimalListQuery, type Animal } from '~/packages/service-access'
import { useLazyGetServicesQuery } from '~/src/services'
import { isAnimalDisabled } from './is-animal-disabled'

/** The pets that were handed in, or else those of the owner that can have the service. */
export const useListedAnimals = (givenAnimals: Animal[] | undefined, serviceKey: string) => {
  const { data: user, isError: hasNoUser, error: userFailure, refetch: reloadUser } = useGetUserQuery()
  const [getAnimals] = useLazyGetAnimalListQuery()
  const [getServices] = useLazyGetServicesQuery()
  const [animals, setAnimals] = useState(givenAnimals)
  const [failure, setFailure] = useState<unknown>()
  const [attempt, setAttempt] = useState(1)
  const countryId = user?.countryId

  useEffect(() => {
    if (givenAnimals || countryId === undefined) return
    let isWanted = true
    const load = async () => {
      const all = await getAnimals().unwrap()
      const isOffered = async ({ animalType }: Animal) => {
        const services = await getServices({ countryId, animalTypeId: animalType.id }, true).unwrap()
        return services.some(({ key }) => key === serviceKey)
      }
      const offers = await Promise.all(all.map(isOffered))
      return all.filter((animal, index) => offers[index] && !isAnimalDisabled(animal))
    }
    load().then(
      listed => isWanted && setAnimals(listed),
      (error: unknown) => isWanted && setFailure(error),
    )
    return () => {
      isWanted = false
    }
  }, [givenAnimals, countryId, serviceKey, attempt, getAnimals, getServices])

  return {
    animals,
    failure: animals ? undefined : (failure ?? (hasNoUser ? userFailure : undefined)),
    reload: () => {
      setFailure(undefined)
      if (!user) void reloadUser()
      setAttempt(attempt + 1)
    },
  }
}
