/** One market: the country whose service, prices, units and texts apply. */
export interface Country {
  /** ISO 3166-1 numeric code. */
  id: number
  /** The market's own code: "uk" for the United Kingdom, "en" for the United States. */
  localization: string
  name: string
  /** ISO 3166-1 two-letter code. */
  regionCode: string
}

/** A state or province of a market. */
export interface CountryRegion {
  id: string
  name: string
  state: string
  prescriptions_enabled: boolean
}

export type LanguageCode = 'da_DK' | 'de_DE' | 'en_CA' | 'en_GB' | 'en_US' | 'fi_FI' | 'fr_CA' | 'nb_NO' | 'sv_SE'

export type MeasurementSystem = 'metric' | 'imperial'

export const CA_COUNTRY_ID = 124
export const DE_COUNTRY_ID = 276
export const DK_COUNTRY_ID = 208
export const FI_COUNTRY_ID = 246
export const NO_COUNTRY_ID = 578
export const SE_COUNTRY_ID = 752
export const UK_COUNTRY_ID = 826
export const US_COUNTRY_ID = 840

export const COUNTRY_DETAILS = {
  CA: { id: CA_COUNTRY_ID, localization: 'ca', name: 'Canada', regionCode: 'CA' },
  DE: { id: DE_COUNTRY_ID, localization: 'de', name: 'Deutschland', regionCode: 'DE' },
  DK: { id: DK_COUNTRY_ID, localization: 'dk', name: 'Danmark', regionCode: 'DK' },
  FI: { id: FI_COUNTRY_ID, localization: 'fi', name: 'Suomi', regionCode: 'FI' },
  NO: { id: NO_COUNTRY_ID, localization: 'no', name: 'Norge', regionCode: 'NO' },
  SE: { id: SE_COUNTRY_ID, localization: 'sv', name: 'Sverige', regionCode: 'SE' },
  UK: { id: UK_COUNTRY_ID, localization: 'uk', name: 'United Kingdom', regionCode: 'GB' },
  US: { id: US_COUNTRY_ID, localization: 'en', name: 'United States', regionCode: 'US' },
} satisfies Record<string, Country>

export const USA: Country = COUNTRY_DETAILS.US

export const IMPERIAL_SYSTEM_COUNTRIES: number[] = [US_COUNTRY_ID]

export const PHONE_COUNTRY_CODES_BY_COUNTRY: Record<string, string> = {
  ca: '+1',
  de: '+49',
  dk: '+45',
  en: '+1',
  fi: '+358',
  no: '+47',
  sv: '+46',
  uk: '+44',
}
