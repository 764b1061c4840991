import type { Country, CountryRegion, LanguageCode } from '~/packages/constants'
import { readList } from '../api/answer'
import { quilmarApi } from '../api/quilmar-api'

type Filter = { countryId?: number } | void

export const countriesApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getCountryList: build.query<Country[], Filter>({
      query: filter => ({ url: '/api/v2/countries', params: filter ?? undefined }),
      transformResponse: readList<Country>,
    }),
  }),
})

export const countryRegionsApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getCountryRegionsList: build.query<CountryRegion[], Filter>({
      query: filter => ({ url: '/api/v2/regions', params: filter ?? undefined }),
      transformResponse: readList<CountryRegion>,
    }),
  }),
})

export const supportedLanguagesApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    fetchSupportedLanguages: build.query<LanguageCode[], { countryId: number }>({
      query: ({ countryId }) => ({ url: `/api/v2/translations/${countryId}/market-languages`, method: 'GET' }),
      // This answer is the bare list.
      transformResponse: (answer: unknown) => readList<LanguageCode>({ data: answer }),
    }),
  }),
})

export const { useGetCountryListQuery, useLazyGetCountryListQuery } = countriesApi
export const { useGetCountryRegionsListQuery } = countryRegionsApi
export const useGetCountryRegionsListState = countryRegionsApi.endpoints.getCountryRegionsList.useQueryState
export const { useFetchSupportedLanguagesQuery, useLazyFetchSupportedLanguagesQuery } = supportedLanguagesApi
