import {
  fetchBaseQuery,
  type BaseQueryApi,
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
} from '@reduxjs/toolkit/query/react'
import { appId } from '~/packages/analytics'
import { parseUrl } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { allowedText } from '~/packages/monitoring'
import { device } from '~/packages/platform/device'
import { networkFetch, sendFile } from '~/packages/platform/network-fetch'
import { getTimeZone } from '~/packages/platform/time-zone'
import { requestTiming } from '~/packages/platform/request-timing'
import { userToken } from '../token/token'
import { askUntilAnswered } from './ask-until-answered'
import { _getApiBaseUrl, getIdsBaseUrl } from './base-url'
import { inTurn } from './in-turn'
import { toQueryText } from './query-text'
import { NO_ANSWER } from './request-failures'

/** What a failed request hands to its caller and to the store. */
export type RequestFailure = FetchBaseQueryError

/** What an endpoint can say of itself in its `extraOptions`. */
interface EndpointOptions {
  /** It makes something new, which no earlier or later change undoes. */
  onlyCreates?: boolean
  /** The service carries it out once, however often it is asked to, or one too many does no harm: so it is asked again. */
  mayBeRepeated?: boolean
}

type ServiceQuery = BaseQueryFn<string | FetchArgs, unknown, RequestFailure, EndpointOptions, FetchBaseQueryMeta>

interface StateWithMarket {
  country: { selectedCountry?: { id: number } }
}

/** An endpoint may name a whole address, and that may be anybody's. */
const isAtService = (request: string | FetchArgs, baseUrl: string) => {
  const service = parseUrl(baseUrl)?.origin
  const url = typeof request === 'string' ? request : request.url
  return service !== undefined && parseUrl(url, baseUrl)?.origin === service
}

const addHeaders = async (headers: Headers, mayHoldToken: boolean) => {
  const token = mayHoldToken && (await userToken.get())
  const timeZone = getTimeZone()
  if (token) headers.set('Authorization', `Bearer ${token}`)
  headers.set('funnel', appId)
  headers.set('app-version', device.version)
  if (timeZone) headers.set('X-Timezone', timeZone)
  headers.set('Accept-Language', i18n.language)
}

/**
 * What stands before a failing service may answer with a web page: its status still says what happened. A page in place of
 * a good answer comes from whoever stands between, such as a hotel's log-in: the service was not reached.
 */
const asItIs = (failure: RequestFailure): RequestFailure => {
  if (failure.status !== 'PARSING_ERROR') return failure
  if (failure.originalStatus >= 400) return { status: failure.originalStatus, data: failure.data }
  return NO_ANSWER
}

/** Files go their own way, on which a slow network has more time. */
const sendBy = (request: string | FetchArgs): typeof fetch => {
  const body: unknown = typeof request === 'string' ? undefined : request.body
  if (!(body instanceof FormData || body instanceof Blob)) return networkFetch
  return input => sendFile(input as Request, body)
}

/** A query to anybody's address, without anything that is meant for the service. */
export const outsideBaseQuery: ServiceQuery = async (request, api, options) => {
  const result = await fetchBaseQuery({ fetchFn: sendBy(request) })(request, api, options)
  return result.error ? { ...result, error: asItIs(result.error) } : result
}

/** Files don't wait. */
const changesSomething = (request: string | FetchArgs, { type }: BaseQueryApi): request is FetchArgs =>
  type === 'mutation' &&
  typeof request === 'object' &&
  (request.method ?? 'GET') !== 'GET' &&
  sendBy(request) === networkFetch

/** Each request goes to the market that is selected when it is sent. */
const askOnceOf =
  (getBaseUrl: (countryId?: number) => string) =>
  async (request: string | FetchArgs, api: BaseQueryApi, options?: EndpointOptions) => {
    const { country } = api.getState() as StateWithMarket
    const baseUrl = getBaseUrl(country.selectedCountry?.id)
    const query = fetchBaseQuery({
      baseUrl,
      fetchFn: sendBy(request),
      paramsSerializer: toQueryText,
      prepareHeaders: headers => addHeaders(headers, isAtService(request, baseUrl)),
    })
    const send = async (signal: AbortSignal) => query(request, { ...api, signal }, {})
    const isNext = changesSomething(request, api) && !options?.onlyCreates
    const result = await (isNext ? inTurn(request, api.signal, send) : send(api.signal))
    return result.error ? { ...result, error: asItIs(result.error) } : result
  }

const queryOf = (getBaseUrl: (countryId?: number) => string): ServiceQuery => {
  const askOnce = askOnceOf(getBaseUrl)
  return (request, api, options?: EndpointOptions) =>
    options?.mayBeRepeated && typeof request === 'object'
      ? askUntilAnswered(request, again => askOnce(again, api, options))
      : askOnce(request, api, options)
}

export const dynamicBaseQuery = queryOf(_getApiBaseUrl)
export const dynamicBaseQueryIds = queryOf(getIdsBaseUrl)

const startMetric = async (request: string | FetchArgs) => {
  if (typeof request === 'object' && request.url && request.method)
    return requestTiming.start(request.url, request.method)
}

const logMetricFailure = (error: unknown) =>
  console.error('Error in performance measurement', allowedText(String(error)))

/** Measures how long a request takes. The request never waits for that, nor fails with it. */
export const dynamicBaseQueryWithPerf: ServiceQuery = async (request, api, options) => {
  const metric = startMetric(request).catch(logMetricFailure)
  const result = await dynamicBaseQuery(request, api, options)
  const responseCode = result.error ? 0 : (result.meta?.response?.status ?? 0)
  metric.then(started => started?.stop(responseCode)).catch(logMetricFailure)
  return result
}
