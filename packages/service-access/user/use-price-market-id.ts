import { useCountry } from '../country/use-country'
import { useGetUserQueryState } from './user-api'

/** The market whose prices the owner pays: that of the account. An edition may not offer it, and show another one. */
export const usePriceMarketId = () => {
  const { data: user } = useGetUserQueryState()
  const { selectedCountryId } = useCountry()
  return user?.countryId ?? selectedCountryId
}
