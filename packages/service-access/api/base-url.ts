import { Config, USA } from '~/packages/constants'

/** The United States have a service of their own where the build configures one. */
const hasOwnService = (countryId?: number) => countryId === USA.id && !!Config.BASE_URL_USA

export const _getApiBaseUrl = (countryId?: number) => (hasOwnService(countryId) ? Config.BASE_URL_USA : Config.BASE_URL)

export const getApiBaseUrl = (countryId?: number) => _getApiBaseUrl(countryId)

export const getIdsBaseUrl = (countryId?: number) =>
  (hasOwnService(countryId) && Config.IDS_BASE_URL_USA) || Config.IDS_BASE_URL
