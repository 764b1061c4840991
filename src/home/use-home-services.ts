import { useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import type { TabParamList } from '~/packages/navigation'
import {
  useCountry,
  useDefaultSelectedPet,
  useGetAnimalListQuery,
  usePetSelectorController,
  type Animal,
} from '~/packages/service-access'
import { useGetServicesQuery } from '~/src/services'
import { useServiceChoice } from './use-service-choice'

/** The pet with which the home screen opens, and what can be booked for it. */
export const useHomeServices = () => {
  const preferredPetId = useRoute<RouteProp<Pick<TabParamList, 'Home'>, 'Home'>>().params?.initialSelectedPetId
  const { selectedCountryId = 0 } = useCountry()
  const pets = useGetAnimalListQuery()
  // Null when none of the pets can be booked for.
  const [selectedId, setSelectedId] = useState<number | null>()
  const select = useCallback((pet?: Animal) => setSelectedId(pet?.id), [])
  const { getDefaultSelectedPetId, setDefaultSelectedPetId } = useDefaultSelectedPet(pets.data, select, preferredPetId)

  const selectDefault = useRef(getDefaultSelectedPetId)
  useEffect(() => {
    selectDefault.current = getDefaultSelectedPetId
  })
  useEffect(() => {
    if (pets.data) void selectDefault.current().then(setSelectedId)
  }, [pets.data, preferredPetId])

  usePetSelectorController(
    useCallback(
      (pet?: Animal) => {
        select(pet)
        if (pet) setDefaultSelectedPetId(pet.id)
      },
      [select, setDefaultSelectedPetId],
    ),
  )

  const animal = pets.data?.find(({ id }) => id === selectedId)
  const services = useGetServicesQuery(
    { countryId: selectedCountryId, animalTypeId: animal?.animalType.id ?? 0 },
    { skip: !animal },
  )
  const { onServiceSelect, selectServiceLoading } = useServiceChoice(animal)

  const hasAnimals = !!pets.data?.length && selectedId !== null
  const hasFailed = (pets.isError && !pets.data) || (services.isError && !services.currentData)
  return {
    animal,
    hasAnimals,
    services: services.currentData,
    isLoading: !hasFailed && (!pets.data || (hasAnimals && !services.currentData)),
    hasFailed,
    reload: () => {
      void pets.refetch()
      if (animal) void services.refetch()
    },
    selectServiceLoading,
    onServiceSelect,
  }
}
