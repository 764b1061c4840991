import { COUNTRY_DETAILS, SE_COUNTRY_ID } from '~/packages/constants'
import type { FeatureConfiguration } from './feature-configuration'
import { accountSites, quilmarFeatures } from './quilmar'

/** The web site with its shop. The dot at the end stands before any top-level domain. */
const shopSites = [
  'https://quilmar.',
  'https://www.quilmar.',
  'https://staging.quilmar.',
  'https://www.staging.quilmar.',
]

/** Quilmar in Sweden. */
export const quilmarSEFeatures: FeatureConfiguration = {
  ...quilmarFeatures,
  countrySelectEnabled: false,
  marketConfig: { type: 'single-country', defaultCountry: COUNTRY_DETAILS.SE },
  defaultLanguage: 'sv',
  biometrics: {
    enabled: false,
  },
  accountScreen: {
    ...quilmarFeatures.accountScreen,
    accessibilityStatement: { enabledMarkets: [SE_COUNTRY_ID] },
  },
  subscriptionEnabled: false,
  prescriptionInformation: { ...quilmarFeatures.prescriptionInformation, showOnPrescriptionDetails: true },
  shopEnabled: true,
  weightTracking: {
    enabled: true,
  },
  sttDomain: [...shopSites, ...accountSites],
}
