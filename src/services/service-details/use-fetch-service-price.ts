import { useGetServicePriceQuery } from '../services-api'

interface Query {
  serviceId: number
  animalId: number
  countryId: number
}

/** The lowest price for this pet. One that is known stays while it is refreshed, and when that fails. */
export const useFetchServicePrice = ({ serviceId, animalId, countryId }: Query) => {
  const isKnown = serviceId > 0 && animalId > 0 && countryId > 0
  const { currentData: servicePrice, isFetching } = useGetServicePriceQuery(
    { service: serviceId, animal: animalId, country: countryId },
    { skip: !isKnown, refetchOnMountOrArgChange: true },
  )
  return { servicePrice, isPriceFetching: isFetching && !servicePrice }
}
