/*
 * Builds one menu row for each region that asks that region's service to create available times. A
 * press sends the request with the headers from `authorization` and ends in an alert, either of
 * success or with hints on what to check.
 */
import { CA_COUNTRY_ID, Config } from '~/packages/constants'
import { networkFetch } from '~/packages/platform/network-fetch'
import { showAlert } from '~/packages/platform/system-alert'
import { API_INTL_URL_STAGING, API_SE_URL_STAGING, API_US_URL_STAGING, getApiBaseUrl } from '~/packages/service-access'
import { authorization } from '../authorization'
import type { DeveloperMenuItem } from './developer-menu-item'

/**
 * Appears only in the error text. It is computed on import, so a `WEBSITE_URL` that cannot be
 * parsed would throw there and not at a press.
 */
const webDomain = new URL(Config.WEBSITE_URL).host

/**
 * Turns every outcome into a boolean. Reading the headers is inside the `try` as well, so a
 * failure there counts like a failed request.
 */
const askForTimes = async (baseUrl: string) => {
  try {
    const headers = await authorization()
    const { status } = await networkFetch(`${baseUrl}/api/v2/developer/seed-availability`, { headers })
    return status === 200
  } catch {
    return false
  }
}

interface Region {
  name: string
  baseUrl: string
  testID: string
  /** Where a user must come from. */
  regions?: string
}

/** Asks one of the service's environments for vets who have time. */
const seedAvailability = ({ name, baseUrl, testID, regions = 'EU/US/Sweden' }: Region): DeveloperMenuItem => ({
  title: `🗓️ Seed availability ${name}`,
  testID,
  infoMode: true,
  // The cause of a failure is not known here, so a single message lists the possible ones.
  onPress: async () => {
    if (await askForTimes(baseUrl)) return showAlert('Success', `Seed availability ${name} done`)
    const paragraphs = [
      `Failed to send seed availability ${name} request`,
      `Make sure you have an account on ${webDomain}`,
      `Make sure you are logged in with a user in the correct region (${regions})`,
    ]
    showAlert('Error', paragraphs.join(' \n\n '))
  },
})

/**
 * The base address comes from the country here, and is looked up once, on import; the other three
 * rows use fixed staging addresses.
 */
export const seedAvailabilityCA = seedAvailability({
  name: 'CA',
  baseUrl: getApiBaseUrl(CA_COUNTRY_ID),
  testID: 'SeedAvailabilityCA',
  regions: 'EU/US/CA/Sweden',
})

export const seedAvailabilityEU = seedAvailability({
  name: 'EU',
  baseUrl: API_INTL_URL_STAGING,
  testID: 'SeedAvailabilityEU',
})

export const seedAvailabilityUS = seedAvailability({
  name: 'US',
  baseUrl: API_US_URL_STAGING,
  testID: 'SeedAvailabilityUS',
})

export const seedAvailabilitySE = seedAvailability({
  name: 'Sweden',
  baseUrl: API_SE_URL_STAGING,
  testID: 'SeedAvailabilitySE',
})
