/*
 * Starts Mixpanel on mount if a token is configured, and returns a setter for the properties of
 * the user. No properties are set until a country is known.
 */
import { useEffect } from 'react'
import { initializeMixpanel, setupMixpanelProperties } from '~/packages/analytics'
import { Config } from '~/packages/constants'
import { useCountry } from '~/packages/service-access'

/** Starts product analytics and keeps it told of the market. */
export const useMixpanelInitializer = () => {
  const { selectedCountryId: countryId } = useCountry()

  useEffect(() => {
    if (Config.MIXPANEL_TOKEN) void initializeMixpanel(Config.MIXPANEL_TOKEN)
  }, [])

  useEffect(() => {
    if (countryId) setupMixpanelProperties({ countryId })
  }, [countryId])

  return {
    setUserProperties: (properties: { userUuid?: string; userLocale?: string; userCountryId?: number }) => {
      // Without a country the properties are dropped, not kept for later, so the caller has to set
      // them again.
      if (countryId) setupMixpanelProperties({ ...properties, countryId })
    },
  }
}
