import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import {
  IMPERIAL_SYSTEM_COUNTRIES,
  PHONE_COUNTRY_CODES_BY_COUNTRY,
  type Country,
  type CountryRegion,
  type LanguageCode,
  type MeasurementSystem,
} from '~/packages/constants'

/** The owner's market, state and language. It survives restarts and sign-out. */
export interface CountryState {
  selectedCountry?: Country
  countryRegion?: CountryRegion
  nextCountryRegion?: CountryRegion
  preferredLanguage?: LanguageCode | ''
}

const INITIAL_STATE: CountryState = {}

const countrySlice = createSlice({
  name: 'country',
  initialState: INITIAL_STATE,
  reducers: {
    setCountry: (state, { payload }: PayloadAction<Country>) => {
      state.selectedCountry = payload
    },
    setCountryRegion: (state, { payload }: PayloadAction<CountryRegion>) => {
      state.countryRegion = payload
    },
    setNextCountryRegion: (state, { payload }: PayloadAction<CountryRegion | undefined>) => {
      state.nextCountryRegion = payload
    },
    setPreferredLanguage: (state, { payload }: PayloadAction<LanguageCode | ''>) => {
      state.preferredLanguage = payload
    },
    clearCountrySelection: state => {
      state.selectedCountry = undefined
    },
  },
})

export const { setCountry, setCountryRegion, setNextCountryRegion, setPreferredLanguage, clearCountrySelection } =
  countrySlice.actions

export const sliceReducers = { [countrySlice.name]: countrySlice.reducer }
export const useCountryReducers = { ...sliceReducers }

interface State {
  country: CountryState
}

export const _getSelectedCountry = ({ country }: State) => country.selectedCountry
export const getSelectedCountryRegion = ({ country }: State) => country.countryRegion
export const getSelectedNextCountryRegion = ({ country }: State) => country.nextCountryRegion
export const getPreferredLanguage = ({ country }: State) => country.preferredLanguage

export const getMeasurementSystemByMarket = ({ country }: State): MeasurementSystem =>
  IMPERIAL_SYSTEM_COUNTRIES.includes(country.selectedCountry?.id ?? 0) ? 'imperial' : 'metric'

export const getPhoneCountryCodeByMarket = ({ country }: State) =>
  PHONE_COUNTRY_CODES_BY_COUNTRY[country.selectedCountry?.localization ?? ''] ?? ''
