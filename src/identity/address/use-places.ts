/*
 * Asks the platform's places module for suggestions while the owner types, and for the parts of
 * the address that is chosen. Both kinds of request share one timer and one counter, so a new
 * question of either kind makes the answers to earlier ones void. Where the feature is not
 * enabled, both functions return at once and the state stays empty.
 */
import { useEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'
import { Config } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { PlacesModule, type PlaceDetails, type PlaceSuggestion } from '~/packages/platform/places'
import { featureConfigurations } from '~/packages/theme'

const { enabled, countries = [] } = featureConfigurations.placesSdk

const LEAST_CHARACTERS = 3
const PAUSE_MS = 250

const apiKey = Platform.select({
  ios: Config.google_places_api_key_ios,
  android: Config.google_places_api_key_android,
  default: '',
})

/** Without an answer the owner types the address in full. */
const report = (error: unknown) => Sentry.captureException(error, { extra: { place: 'usePlaces' } })

/** Addresses that fit what is typed, and the parts of the one that is chosen. */
export const usePlaces = () => {
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([])
  const [placeDetails, setPlaceDetails] = useState<PlaceDetails | null>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Refs, because a change to the timer or the counter should not cause a render.
  const questions = useRef(0)

  /** From now on the answers to all earlier questions come too late. */
  const startQuestion = () => {
    // Stops a request that is still waiting. One already sent cannot be called back, so its answer
    // is dropped by number: if question 4 answers when 5 has begun, 4 no longer equals the
    // counter.
    clearTimeout(timer.current)
    const question = ++questions.current
    return <Answer>(take: (answer: Answer) => void) =>
      (answer: Answer) => {
        if (question === questions.current) take(answer)
      }
  }

  useEffect(() => {
    if (enabled) PlacesModule.initializePlaces(apiKey, Config.google_places_certificate_android)
    // A request still waiting when the screen goes is not sent.
    return () => clearTimeout(timer.current)
  }, [])

  return {
    suggestions,
    placeDetails,

    fetchAutocompleteSuggestions: (query: string) => {
      if (!enabled) return
      // Comes before the check of the length, so that deleting back to two characters also voids
      // what is under way. Otherwise a late answer for "Mai" would fill the list again under "Ma".
      const ifLatest = startQuestion()
      if (query.length < LEAST_CHARACTERS) return setSuggestions([])
      // Each further key within 250 ms starts the wait anew, so quick typing sends one request and
      // not one per letter.
      timer.current = setTimeout(
        () => PlacesModule.fetchAutocompleteSuggestions(query, countries, ifLatest(setSuggestions), report),
        PAUSE_MS,
      )
    },

    fetchPlaceDetails: (placeId: string) => {
      if (!enabled) return
      // Late suggestions can no longer reopen the list after a choice. Typing on before the
      // details arrive voids these in turn.
      const ifLatest = startQuestion()
      setSuggestions([])
      PlacesModule.fetchPlaceDetails(placeId, ifLatest(setPlaceDetails), report)
    },
  }
}
