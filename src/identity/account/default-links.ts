import {
  CA_COUNTRY_ID,
  Config,
  DE_COUNTRY_ID,
  DK_COUNTRY_ID,
  FI_COUNTRY_ID,
  isProduction,
  NO_COUNTRY_ID,
  UK_COUNTRY_ID,
  US_COUNTRY_ID,
} from '~/packages/constants'

/** Addresses of documents; empty where a market has none. */
export interface LegalLinks {
  privacyPolicy: string
  tos: string
  cookies: string
  support: string
  accessibilityStatement: string
}

const LEGAL_TEXTS = 'https://legal.quilmar.example'
const LEGAL_TEXTS_STAGING = 'https://legal-staging.quilmar.example'

const segments: Record<number, string | undefined> = {
  [US_COUNTRY_ID]: 'us',
  [UK_COUNTRY_ID]: 'uk',
  [DE_COUNTRY_ID]: 'de',
  [NO_COUNTRY_ID]: 'no',
  [DK_COUNTRY_ID]: 'dk',
  [FI_COUNTRY_ID]: 'fi',
}

const pagesBelow = (path: string): LegalLinks => ({
  privacyPolicy: `${Config.WEBSITE_URL}${path}/privacy`,
  tos: `${Config.WEBSITE_URL}${path}/terms-of-service`,
  cookies: `${Config.WEBSITE_URL}${path}/cookies`,
  support: `${Config.WEBSITE_URL}${path}/support`,
  accessibilityStatement: `${Config.WEBSITE_URL}${path}/accessibility-statement`,
})

/** Canada has two documents in each of its languages, and no pages. */
const canadianTexts = (language: string): LegalLinks => {
  const none = { privacyPolicy: '', tos: '', cookies: '', support: '', accessibilityStatement: '' }
  if (!language) return none
  const host = isProduction() ? LEGAL_TEXTS : LEGAL_TEXTS_STAGING
  const folder = `${host}/${CA_COUNTRY_ID}/${language.replace('_', '-')}`
  return { ...none, privacyPolicy: `${folder}/privacy.json`, tos: `${folder}/tos.json` }
}

interface Reader {
  countryId?: number
  /** Such as "fr_CA". */
  selectedLanguage: string
}

/** What an owner may read about their rights, and where they find help. */
export const getDefaultLinks = ({ countryId = 0, selectedLanguage }: Reader): LegalLinks => {
  if (countryId === CA_COUNTRY_ID) return canadianTexts(selectedLanguage)
  const segment = segments[countryId]
  return pagesBelow(segment ? `/${segment}/app` : '/sv/apps')
}
