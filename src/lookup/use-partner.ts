import { useUser } from '~/packages/service-access'
import { useGetPartnersState } from './lookup-api'

/** The insurer that the owner chose in the list, which stays open below. */
export const usePartner = (partnerId: number) => {
  const { user } = useUser()
  const { partner } = useGetPartnersState(user.countryId ?? 0, {
    selectFromResult: ({ data }) => ({ partner: data?.find(({ id }) => id === partnerId) }),
  })
  return partner
}
