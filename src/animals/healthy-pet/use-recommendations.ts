import { useMemo } from 'react'
import { useGetAnimalProductRecommendationsQuery, useGetUserQuery, type Animal } from '~/packages/service-access'
import { useContentCards } from '~/src/home'
import { useGetAnimalAllHealthToolsQuery, useIsWeightTrackingSupported } from '~/src/pet-health-tools'
import { useGetServicesQuery } from '~/src/services'

/** What there is for a pet that needs no vet now. What could not be loaded is left out. */
export const useRecommendations = ({ id: animalId, animalType }: Animal) => {
  const { data: user, isLoading: isUserLoading } = useGetUserQuery()
  const tools = useGetAnimalAllHealthToolsQuery({ animalId }, { refetchOnMountOrArgChange: true })
  const services = useGetServicesQuery({ countryId: user?.countryId, animalTypeId: animalType.id }, { skip: !user })
  const products = useGetAnimalProductRecommendationsQuery({ animalId })
  const { specialOfferCards, vetTipsCards } = useContentCards()
  const isWeightTrackingSupported = useIsWeightTrackingSupported()

  const healthTools = useMemo(
    () => (tools.data ?? []).filter(({ tool }) => tool !== 'weight_tracker' || isWeightTrackingSupported),
    [tools.data, isWeightTrackingSupported],
  )

  return {
    isLoading: isUserLoading || tools.isLoading || services.isLoading || products.isLoading,
    healthTools,
    services: services.data ?? [],
    products: products.data?.cards ?? {},
    hasOfferCards: specialOfferCards.length > 0,
    hasTipCards: vetTipsCards.length > 0,
  }
}
