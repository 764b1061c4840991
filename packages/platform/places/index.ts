/*
 * Looks up address suggestions, and the parts of a chosen address, in the form of Google's Places
 * service. `initializePlaces` sets the key and certificate for the whole module, so on a phone it
 * has to run before the first lookup. Both lookups go through `ask`, which throws on failure, and
 * pass the reshaped answer to a callback.
 */
import { Platform } from 'react-native'
import { device } from '../device'
import { networkFetch } from '../network-fetch'
import { serviceOrigin } from '../service-origin'
import type { PlaceDetails, Places } from './types'

export type { PlaceDetails, PlaceSuggestion } from './types'

interface Prediction {
  placePrediction?: { placeId: string; text: { text: string } }
}

interface AddressComponent {
  longText: string
  types: string[]
}

// In the browser the local service answers, in the same words.
const address = `${serviceOrigin('https://places.googleapis.com')}/v1`
/**
 * Both are read anew for each request, so a later `initializePlaces` counts from the next one on.
 */
let key = ''
let certificate = ''

/** A phone without a key suggests nothing; the local service needs none. */
const isOff = () => !key && Platform.OS !== 'web'

/** By it the service tells who uses the key, which stands in the application for everybody to read. */
const nameOfApplication = (): Record<string, string> => {
  if (Platform.OS === 'ios') return { 'X-Ios-Bundle-Identifier': device.appId }
  if (Platform.OS !== 'android') return {}
  // An empty certificate spreads into nothing, so its header is left out and not sent empty.
  return { 'X-Android-Package': device.appId, ...(certificate && { 'X-Android-Cert': certificate }) }
}

/**
 * A body makes the request a POST, none a GET. `fields` names the parts of the answer that the
 * service shall send; it refuses a request without such a mask.
 */
const ask = async <Answer>(path: string, { fields, body }: { fields: string; body?: object }) => {
  const answer = await networkFetch(`${address}/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: {
      'Content-Type': 'application/json',
      'X-Goog-Api-Key': key,
      'X-Goog-FieldMask': fields,
      ...nameOfApplication(),
    },
    body: body && JSON.stringify(body),
  })
  // fetch also resolves for a status such as 403 or 500; thrown here, it reaches `onError`.
  if (!answer.ok) throw new Error(`Address lookup: status ${answer.status}`)
  return (await answer.json()) as Answer
}

/**
 * The order of the fallbacks decides the city: a place with `postal_town` and `sublocality` but no
 * `locality` gets its `postal_town`.
 */
const detailsOf = (components: AddressComponent[]): PlaceDetails => {
  const find = (type: string) => components.find(({ types }) => types.includes(type))?.longText
  return {
    province: find('administrative_area_level_1'),
    city: find('locality') ?? find('postal_town') ?? find('sublocality'),
    postalCode: find('postal_code'),
  }
}

export const PlacesModule: Places = {
  // Called without a certificate, it also clears an earlier one.
  initializePlaces: (apiKey, signedWith = '') => {
    key = apiKey
    certificate = signedWith
  },
  fetchAutocompleteSuggestions: (query, countries, onSuccess, onError) => {
    // This answer comes before the function returns, the others later.
    if (isOff()) return onSuccess([])
    const body = { input: query, includedRegionCodes: countries.map(country => country.toLowerCase()) }
    const fields = 'suggestions.placePrediction.placeId,suggestions.placePrediction.text.text'
    // Suggestions without a `placePrediction` are dropped. `onError` stands beside `onSuccess` and
    // not behind it, so an error thrown in `onSuccess` doesn't call the second callback as well.
    void ask<{ suggestions?: Prediction[] }>('places:autocomplete', { fields, body })
      .then(({ suggestions = [] }) =>
        suggestions.flatMap(({ placePrediction: place }) =>
          place ? [{ placeId: place.placeId, fullText: place.text.text }] : [],
        ),
      )
      .then(onSuccess, onError)
  },
  // The id is encoded, so that a slash in it can't change the path.
  fetchPlaceDetails: (placeId, onSuccess, onError) =>
    void ask<{ addressComponents?: AddressComponent[] }>(`places/${encodeURIComponent(placeId)}`, {
      fields: 'addressComponents',
    })
      .then(({ addressComponents = [] }) => detailsOf(addressComponents))
      .then(onSuccess, onError),
}
