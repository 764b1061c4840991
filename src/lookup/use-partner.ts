import { useUser } from '~/packages/service-access'
import { useGetPartnersQuery } from './lookup-api'

/** The insurer that the owner chose in the list, which has loaded it and stays open below. */
export const usePartner = (partnerId: number) => {
  const { user } = useUser()
  const { partner } = useGetPartnersQuery(user.countryId ?? 0, {
    selectFromResult: ({ data }) => ({ partner: data?.find(({ id }) => id === partnerId) }),
  })
  return partner
}
