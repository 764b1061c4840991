/*
 * Passes events, the user's identity and standing properties to product analytics through one
 * client shared by the whole module. `initializeMixpanel` must run first: until then calls are
 * dropped rather than queued, and reported if the build has a token.
 */
import { Config } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { device } from '~/packages/platform/device'
import { createProductAnalyticsClient, type ProductAnalyticsClient } from '~/packages/platform/product-analytics'

type Properties = Record<string, unknown>

/**
 * Set once and never cleared; resetting the user keeps the same client.
 */
let client: ProductAnalyticsClient | undefined

/** A build without a token has no product analytics, which is nothing to report. */
const reportMissing = (work: 'set super properties' | 'reset user' | 'log event', extra?: Properties) => {
  if (Config.MIXPANEL_TOKEN)
    Sentry.captureMessage(`Mixpanel is not ready yet to ${work}.`, extra && { level: 'error', extra })
}

export const initializeMixpanel = async (token: string) => {
  if (!token) return void Sentry.captureMessage('Mixpanel token is absent.')
  if (!client) {
    // Assigned before the wait, so a second call during the start makes no second client. That
    // call returns at once, and its token is not used.
    client = createProductAnalyticsClient(token)
    await client.isStarted
  }
  return client
}

export const setSuperPropertiesInMixpanel = (properties: Properties) => {
  if (client) client.registerSuperProperties(properties)
  else reportMissing('set super properties')
}

export const identifyUserInMixpanel = (userId: string) => {
  // An empty id is never passed on, even when the client is ready.
  if (client && userId) client.identify(userId)
  else if (Config.MIXPANEL_TOKEN) Sentry.captureMessage('User ID is not provided or Mixpanel is not ready yet.')
}

export const resetMixpanelUser = () => {
  if (client) client.reset()
  else reportMissing('reset user')
}

/** Ids are sent as texts: product analytics would add numbers up. */
const withTextIds = (properties: Properties) =>
  Object.fromEntries(
    Object.entries(properties).map(([key, value]) => [key, key.endsWith('_id') ? String(value) : value]),
  )

export const logEventMixpanel = ({ eventName, eventData }: { eventName: string; eventData?: Properties }) => {
  if (client) client.track(eventName, eventData && withTextIds(eventData))
  else reportMissing('log event', { eventName, eventData })
}

interface MixpanelProperties {
  userUuid?: string
  userLocale?: string
  userCountryId?: number
  /** The selected market. */
  countryId?: number
}

/**
 * Identifies the user before registering properties. Missing values are left out rather than sent
 * as undefined, because spreading `undefined`, an empty text or 0 adds no key. Called without
 * arguments, it still registers the language and the facts about the application.
 */
export const setupMixpanelProperties = (properties: MixpanelProperties = {}) => {
  const { userUuid, userLocale, userCountryId, countryId } = properties
  if (userUuid) identifyUserInMixpanel(userUuid)
  setSuperPropertiesInMixpanel({
    language: i18n.languages[0],
    app_name: Config.APP_NAME,
    app_environment: Config.ENV,
    app_version: device.version,
    ...(countryId && { _persisted_country_id: countryId }),
  })
  setSuperPropertiesInMixpanel({
    ...(userCountryId && { user_country_id: userCountryId }),
    ...(userLocale && { user_locale: userLocale }),
  })
}
