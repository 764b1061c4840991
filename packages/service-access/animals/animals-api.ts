import { createApi } from '@reduxjs/toolkit/query/react'
import { readList } from '../api/answer'
import { dynamicBaseQuery } from '../api/base-query'
import type { Animal } from './animal'

/** The pets have a cache of their own: each screen that opens fetches them afresh. */
export const animalsApi = createApi({
  reducerPath: 'animalsApi',
  baseQuery: dynamicBaseQuery,
  tagTypes: ['Animals'],
  keepUnusedDataFor: 0,
  refetchOnReconnect: true,
  invalidationBehavior: 'immediately',
  endpoints: build => ({
    getAnimalList: build.query<Animal[], void>({
      query: () => ({ url: '/api/v2/animals', method: 'GET', params: { withShared: 1, withInsuranceCompany: 1 } }),
      transformResponse: readList<Animal>,
      providesTags: ['Animals'],
    }),
  }),
})

export const { useGetAnimalListQuery, useLazyGetAnimalListQuery } = animalsApi
