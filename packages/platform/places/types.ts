export interface PlaceSuggestion {
  placeId: string
  fullText: string
}

/** A field that the place lacks is left out. */
export interface PlaceDetails {
  province?: string
  city?: string
  postalCode?: string
}

/** Each operation answers through one of its two callbacks. */
export interface Places {
  /** `certificate`: the SHA-1 of the one that signed Android's application. The service may ask for it. */
  initializePlaces(apiKey: string, certificate?: string): void
  /** `countries`: ISO 3166-1 alpha-2 codes. */
  fetchAutocompleteSuggestions(
    query: string,
    countries: string[],
    onSuccess: (suggestions: PlaceSuggestion[]) => void,
    onError: (error: unknown) => void,
  ): void
  fetchPlaceDetails(
    placeId: string,
    onSuccess: (details: PlaceDetails) => void,
    onError: (error: unknown) => void,
  ): void
}
