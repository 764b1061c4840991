import { COUNTRY_DETAILS, SE_COUNTRY_ID } from '~/packages/constants'
import type { FeatureConfiguration } from './feature-configuration'
import { accountSites, quilmarFeatures } from './quilmar'

/** The web site with its shop, and the one that is tried out before it. */
const shopSites = [
  'https://quilmar.example',
  'https://www.quilmar.example',
  'https://staging.quilmar.example',
  'https://www.staging.quilmar.example',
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
