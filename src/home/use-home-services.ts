import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { TabParamList } from '~/packages/navigation'
import {
  useCountry,
  useDefaultSelectedPet,
  useGetAnimalListQuery,
  usePetSelectorController,
  type Animal,
} from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { setAnimal, useGetServicesQuery, useSelectService, type Service } from '~/src/services'

/** The pet with which the home screen opens, and what can be booked for it. */
export const useHomeServices = () => {
  const dispatch = useDispatch()
  const navigation = useNavigation()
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
  const { startBookingFlow } = useSelectService()
  const [isSelecting, setIsSelecting] = useState(false)

  const onServiceSelect = async (service: Service) => {
    if (!animal || isSelecting) return
    dispatch(setAnimal(animal))
    if (featureConfigurations.serviceDetailsScreen.isVisible)
      return navigation.navigate('ServiceDetailsScreen', { serviceId: service.id })
    setIsSelecting(true)
    await startBookingFlow({ selectedAnimal: animal, service })
    setIsSelecting(false)
  }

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
    isSelecting,
    onServiceSelect,
  }
}
