import { getApiBaseUrl } from '../api/base-url'
import { HttpClient } from './http-client'
import { errorInterceptor } from './loggers'

/** A new client for the service of a market. Its failures are reported before its caller drops them. */
export const getHttpClient = (countryId?: number) =>
  new HttpClient().setBaseUrl(getApiBaseUrl(countryId)).interceptResponse(answer => answer, errorInterceptor)
