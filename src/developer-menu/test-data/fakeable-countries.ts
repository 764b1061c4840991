import {
  CA_COUNTRY_ID,
  Config,
  DE_COUNTRY_ID,
  DK_COUNTRY_ID,
  FI_COUNTRY_ID,
  NO_COUNTRY_ID,
  SE_COUNTRY_ID,
  UK_COUNTRY_ID,
  US_COUNTRY_ID,
} from '~/packages/constants'
import { Flavour } from '~/packages/theme'

export interface FakeableCountry {
  name: string
  id: number
  /** Where the market has a service of its own. */
  baseUrl?: string
}

const byEdition: Record<string, FakeableCountry[] | undefined> = {
  [Flavour.QUILMAR]: [
    { name: 'UK', id: UK_COUNTRY_ID },
    { name: 'DE', id: DE_COUNTRY_ID },
    { name: 'US', id: US_COUNTRY_ID, baseUrl: Config.BASE_URL_USA },
    { name: 'SE', id: SE_COUNTRY_ID },
    { name: 'NO', id: NO_COUNTRY_ID },
    { name: 'DK', id: DK_COUNTRY_ID },
    { name: 'FI', id: FI_COUNTRY_ID },
  ],
  [Flavour.QUILMAR_SE]: [{ name: 'SE', id: SE_COUNTRY_ID }],
  [Flavour.GRELLAND]: [{ name: 'US', id: US_COUNTRY_ID }],
  [Flavour.WENLO]: [{ name: 'CA', id: CA_COUNTRY_ID }],
}

/** The markets for which the service makes users up. */
export const FakeableCountries = () => byEdition[Config.FLAVOUR] ?? []

/** The insurer without which an edition lets nobody in. */
export const INSURER_OF_EDITION = Config.FLAVOUR === Flavour.GRELLAND ? 226 : undefined
