import { useEffect, useRef } from 'react'
import { resetToHome } from '~/packages/navigation'
import {
  useDefaultSelectedPet,
  useGetAnimalListQuery,
  useLazyGetAnimalQuery,
  type Animal,
} from '~/packages/service-access'
import { useLazyGetServicesQuery, useLazyGetSingleServiceQuery } from '../services-api'

interface Link {
  isDeeplink: boolean
  serviceId: number
  countryId: number
  onPetFound: (pet: Animal) => void
}

const doNothing = () => {}

/** A link names a service but no pet: takes the owner's default one, or leads home when the service isn't for it. */
export const useFetchDefaultPet = ({ isDeeplink, serviceId, countryId, onPetFound }: Link) => {
  const { data: pets, isError: hasNoList } = useGetAnimalListQuery(undefined, { skip: !isDeeplink })
  const { getDefaultSelectedPetId } = useDefaultSelectedPet(pets, doNothing)
  const [getAnimal] = useLazyGetAnimalQuery()
  const [getServices] = useLazyGetServicesQuery()
  const [getSingleService] = useLazyGetSingleServiceQuery()

  const findPet = async () => {
    const petId = await getDefaultSelectedPetId()
    const listed = pets?.find(({ id }) => id === petId)
    if (!listed) return undefined
    const [pet, service, offered] = await Promise.all([
      getAnimal(listed.id).unwrap(),
      getSingleService(serviceId, true).unwrap(),
      getServices({ countryId, animalTypeId: listed.animalType.id }).unwrap(),
    ])
    return offered.some(({ key }) => key === service.key) ? pet : undefined
  }

  const latest = useRef({ findPet, onPetFound })
  useEffect(() => {
    latest.current = { findPet, onPetFound }
  })

  // The list loads anew later, or fails to, which leads nobody away from what they have begun.
  const foundForService = useRef<number>(undefined)

  useEffect(() => {
    if (!isDeeplink || !(pets || hasNoList) || foundForService.current === serviceId) return
    let isWanted = true
    const look = async () => {
      const pet = pets && (await latest.current.findPet().catch(() => undefined))
      if (!isWanted) return
      if (!pet) return resetToHome('Home')
      foundForService.current = serviceId
      latest.current.onPetFound(pet)
    }
    void look()
    return () => {
      isWanted = false
    }
  }, [isDeeplink, pets, hasNoList, serviceId, countryId])
}
