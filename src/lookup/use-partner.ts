import { useUser } from '~/packages/service-access'
import { useGetPartnersQuery } from './lookup-api'

/** The insurers of the owner's market. */
export const usePartners = () => {
  const { countryId } = useUser().user
  return useGetPartnersQuery(countryId ?? 0, { skip: countryId === undefined })
}

/** The one that the owner chose in the list, which stays open below and keeps it. */
export const usePartner = (partnerId: number) => usePartners().currentData?.find(({ id }) => id === partnerId)
