import {
  fetchBaseQuery,
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
} from '@reduxjs/toolkit/query/react'
import { appId } from '~/packages/analytics'
import i18n from '~/packages/localisation'
import { device } from '~/packages/platform/device'
import { getTimeZone } from '~/packages/platform/time-zone'
import { requestTiming } from '~/packages/platform/request-timing'
import { userToken } from '../token/token'
import { _getApiBaseUrl, getIdsBaseUrl } from './base-url'
import { networkFetch } from './network-fetch'

/** What a failed request hands to its caller and to the store. */
export type RequestFailure = FetchBaseQueryError

type ServiceQuery = BaseQueryFn<string | FetchArgs, unknown, RequestFailure, object, FetchBaseQueryMeta>

interface StateWithMarket {
  country: { selectedCountry?: { id: number } }
}

/** The headers of every request to the service, also of those that don't go through the store. */
export const prepareHeaders = async (headers: Headers) => {
  const token = await userToken.get()
  const timeZone = getTimeZone()
  if (token) headers.set('Authorization', `Bearer ${token}`)
  headers.set('funnel', appId)
  headers.set('app-version', device.version)
  if (timeZone) headers.set('X-Timezone', timeZone)
  headers.set('Accept-Language', i18n.language)
  return headers
}

/** Each request goes to the market that is selected when it is sent. */
const queryOf =
  (getBaseUrl: (countryId?: number) => string): ServiceQuery =>
  (request, api, options) => {
    const { country } = api.getState() as StateWithMarket
    const query = fetchBaseQuery({
      baseUrl: getBaseUrl(country.selectedCountry?.id),
      fetchFn: networkFetch,
      prepareHeaders,
    })
    return query(request, api, options)
  }

export const dynamicBaseQuery = queryOf(_getApiBaseUrl)
export const dynamicBaseQueryIds = queryOf(getIdsBaseUrl)

/** Measures how long a request takes. A failure to measure never touches the request. */
const startMetric = async (request: string | FetchArgs) => {
  if (typeof request === 'string' || !request.url || !request.method) return
  try {
    return await requestTiming.start(request.url, request.method)
  } catch (error) {
    console.error('Error in performance measurement', error)
  }
}

export const dynamicBaseQueryWithPerf: ServiceQuery = async (request, api, options) => {
  const metric = await startMetric(request)
  const result = await dynamicBaseQuery(request, api, options)
  const responseCode = result.error ? 0 : (result.meta?.response?.status ?? 0)
  await metric?.stop(responseCode).catch((error: unknown) => console.error('Error in performance measurement', error))
  return result
}
