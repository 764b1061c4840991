/*
 * Maps a market's country id to the web address of its support page. The addresses are put
 * together once, when the module loads. A country without an entry gets the Swedish page.
 */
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

const page = (path: string) => `${Config.WEBSITE_URL}${path}`

const SWEDISH_PAGE = page('/sv/apps/support')

/** The support page of each market. */
export const SUPPORT_LINKS: Record<number, string | undefined> = {
  [US_COUNTRY_ID]: page('/us/app/support'),
  [SE_COUNTRY_ID]: SWEDISH_PAGE,
  [DE_COUNTRY_ID]: page('/de/app/support'),
  [UK_COUNTRY_ID]: page('/uk/app/support'),
  [DK_COUNTRY_ID]: page('/dk/app/support'),
  [FI_COUNTRY_ID]: page('/fi/app/support'),
  [NO_COUNTRY_ID]: page('/no/app/support'),
  [CA_COUNTRY_ID]: page('/uk/app/support'), // it has no page of its own
}

/**
 * The default stands in only for undefined; an id that the table lacks is caught by `??`.
 */
export const supportLinkOf = (countryId = SE_COUNTRY_ID) => SUPPORT_LINKS[countryId] ?? SWEDISH_PAGE
