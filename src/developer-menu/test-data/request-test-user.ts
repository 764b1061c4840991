/*
 * Asks the service for a made-up user and gives back that user's token. The E2E flag picks the
 * endpoint: one takes the typed properties as a JSON body, the other a query that leaves them out.
 * Both share the choice of base URL and the token check.
 */
import { Config } from '~/packages/constants'
import { networkFetch } from '~/packages/platform/network-fetch'
import { randomUuid } from '~/packages/platform/random'
import { INSURER_OF_EDITION, type FakeableCountry } from './fakeable-countries'

export interface WantedUser {
  country: FakeableCountry
  language: string
  /** What was typed, by the service's names. */
  custom: Partial<Record<string, string>>
  /** With appointments and pets. */
  isE2E: boolean
  /** Somebody who has only just signed up. */
  isNewcomer: boolean
}

const baseUrlOf = ({ baseUrl }: FakeableCountry) => baseUrl || Config.BASE_URL

export const generateUUID = () => randomUuid().toUpperCase()

const readToken = async (answer: Response) => {
  const { token } = (await answer.json()) as { token?: unknown }
  // A blank token counts as none, so ' ' throws just as {} does.
  if (typeof token !== 'string' || !token.trim()) throw new Error('The answer holds no token')
  return token
}

const generateUser = async ({ country, language, custom }: WantedUser) => {
  const answer = await networkFetch(`${baseUrlOf(country)}/api/v2/developer/generate-user`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...custom, country_id: custom.country_id || country.id, language }),
  })
  // A refusal gives undefined, whereas a 200 without a usable token throws; the caller words its
  // alert accordingly.
  return answer.status === 200 ? readToken(answer) : undefined
}

const prepareUser = async ({ country, language, isNewcomer }: WantedUser) => {
  // Spreading undefined or false adds no key, so an optional parameter is absent instead of being
  // sent as the text "undefined".
  const query = new URLSearchParams({
    countryId: String(country.id),
    uniqueIdentifier: generateUUID(),
    language,
    ...(INSURER_OF_EDITION && { animalsInsuredBy: String(INSURER_OF_EDITION) }),
    ...(isNewcomer && { onboarded: 'false' }),
  })
  // The status is not consulted here: an answer without a token throws, so this path never
  // resolves to undefined.
  return readToken(await networkFetch(`${baseUrlOf(country)}/api/v2/e2e/prepare?${query}`))
}

/** The token of a user whom the service has made up, or nothing where it refuses to. */
export const requestTestUser = (wanted: WantedUser) => (wanted.isE2E ? prepareUser(wanted) : generateUser(wanted))
