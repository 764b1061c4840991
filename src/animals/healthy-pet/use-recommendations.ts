/*
 * Gathers the health tools, services, products and content cards for one pet into a single result.
 * The sources load side by side, except the services, which wait for the user because their query
 * needs the country. A source without data yields an empty value, so callers need no check for
 * undefined.
 */
import { useGetAnimalProductRecommendationsQuery, useGetUserQuery, type Animal } from '~/packages/service-access'
import { useContentCards } from '~/src/content-cards'
import { useOfferedHealthTools } from '~/src/pet-health-tools'
import { useGetServicesQuery } from '~/src/services'

/** What there is for a pet that needs no vet now. What could not be loaded is left out. */
export const useRecommendations = ({ id: animalId, animalType }: Animal) => {
  const { data: user, isLoading: isUserLoading } = useGetUserQuery()
  const tools = useOfferedHealthTools(animalId)
  // While there is no user the query is skipped. If the user can't be loaded, it stays skipped and
  // the services remain an empty list.
  const services = useGetServicesQuery({ countryId: user?.countryId, animalTypeId: animalType.id }, { skip: !user })
  const products = useGetAnimalProductRecommendationsQuery({ animalId })
  const { specialOfferCards, vetTipsCards } = useContentCards()

  return {
    isLoading: isUserLoading || tools.isLoading || services.isLoading || products.isLoading,
    healthTools: tools.healthTools,
    services: services.data ?? [],
    products: products.data?.cards ?? {},
    hasOfferCards: specialOfferCards.length > 0,
    hasTipCards: vetTipsCards.length > 0,
  }
}
