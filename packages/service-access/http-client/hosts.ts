import { serviceOrigin } from '~/packages/platform/service-origin'

const international = serviceOrigin('https://api.staging.quilmar.example')
const swedish = serviceOrigin('https://se.api.staging.quilmar.example')

/**
 * The service's hosts by environment. Each Swedish one is its international counterpart with a label in front. Those of
 * production are placeholders that nobody answers at: `getHttpClient` knows the real one. In the browser the local
 * service answers for all of staging.
 */
export const API_INTL_URL_DEV = international
export const API_INTL_URL_STAGING = international
export const API_SE_URL_DEV = swedish
export const API_SE_URL_STAGING = swedish
export const API_US_URL_STAGING = serviceOrigin('https://us.api.staging.quilmar.example')
export const API_INTL_URL_PRODUCTION = 'http://api.quilmar.test'
export const API_SE_URL_PRODUCTION = 'http://se.api.quilmar.test'

const INTL_LABEL = '//api.'
const SE_LABEL = '//se.api.'

export const onPlatform = (url: string, platform: 'SE' | 'INTL') =>
  platform === 'SE' ? url.replace(INTL_LABEL, SE_LABEL) : url.replace(SE_LABEL, INTL_LABEL)

const hosts: Record<string, string | undefined> = {
  staging: API_INTL_URL_STAGING,
  production: API_INTL_URL_PRODUCTION,
}

export const hostOfEnvironment = (environment: string) => hosts[environment] ?? API_INTL_URL_DEV
