import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { CountryRegion } from '~/packages/constants'
import { featureConfigurations } from '~/packages/theme'
import { _getSelectedCountry, setCountry, setCountryRegion } from './country-slice'

const { marketConfig } = featureConfigurations

/** The markets that the edition offers, in its order. */
const countryList = marketConfig.type === 'multi-country' ? marketConfig.countriesOnList : [marketConfig.defaultCountry]

export const useCountry = () => {
  const dispatch = useDispatch()
  const selectedCountry = useSelector(_getSelectedCountry) ?? null

  /** A market that the edition doesn't offer leaves the choice as it is. */
  const setSelectedCountryById = useCallback(
    async (id: number) => {
      const country = countryList.find(offered => offered.id === id)
      if (country) dispatch(setCountry(country))
      return Promise.resolve()
    },
    [dispatch],
  )

  useEffect(() => {
    if (marketConfig.type === 'single-country') void setSelectedCountryById(marketConfig.defaultCountry.id)
  }, [setSelectedCountryById])

  return {
    countryList,
    selectedCountry,
    selectedCountryId: selectedCountry?.id,
    setSelectedCountryById,
    setSelectedRegion: (region: CountryRegion) => dispatch(setCountryRegion(region)),
    isCountryInList: (ids?: number[]) => !!selectedCountry && !!ids?.includes(selectedCountry.id),
  }
}
