import { quilmarApi, readList, readRecord } from '~/packages/service-access'
import type { LowestPrice, Service } from './service'

/** The answer is the bare record, and may hold its amount as a text. */
const readPrice = (answer: unknown): LowestPrice => {
  const { amount, ...price } = readRecord<LowestPrice>({ data: answer })
  return { ...price, ...(amount != null && { amount: Number(amount) }) }
}

export const multipleServiceSelectionApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getServices: build.query<Service[], { countryId?: number; animalTypeId?: number }>({
      query: params => ({ url: 'api/v2/service', method: 'GET', params }),
      transformResponse: readList<Service>,
      providesTags: ['Services'],
    }),
    getSingleService: build.query<Service, number>({
      query: id => ({ url: `api/v2/service/${id}`, method: 'GET' }),
      transformResponse: readRecord<Service>,
      providesTags: ['Services'],
    }),
  }),
})

export const multipleServicePriceApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getServicePrice: build.query<LowestPrice, { service: number; animal: number; country?: number }>({
      query: params => ({ url: 'api/v2/payments/price/lowest', method: 'GET', params }),
      transformResponse: readPrice,
      providesTags: ['Prices', { type: 'Memberships', id: 'LIST' }], // members pay less
    }),
  }),
})

export const { useGetServicesQuery, useLazyGetServicesQuery, useGetSingleServiceQuery, useLazyGetSingleServiceQuery } =
  multipleServiceSelectionApi

export const { useGetServicePriceQuery, useLazyGetServicePriceQuery } = multipleServicePriceApi
