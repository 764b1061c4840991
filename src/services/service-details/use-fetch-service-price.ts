import { useGetServicePriceQuery } from '../services-api'

interface Query {
  serviceId: number
  animalId: number
  countryId: number
}

/** The lowest price for this pet. Until it has come, that of the pet before holds its place. */
export const useFetchServicePrice = ({ serviceId, animalId, countryId }: Query) => {
  const isKnown = serviceId > 0 && animalId > 0 && countryId > 0
  const { data, isFetching, isError } = useGetServicePriceQuery(
    { service: serviceId, animal: animalId, country: countryId },
    { skip: !isKnown, refetchOnMountOrArgChange: true },
  )
  return { servicePrice: isKnown && !isError ? data : undefined, isPriceFetching: isFetching }
}
