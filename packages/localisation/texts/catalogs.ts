import { editionTexts } from '~/packages/localisation/texts/editions/running'
import type { AvailableLanguages } from '../languages'
import { enGB } from './en_GB'
import { mergeTexts } from './merge-texts'
import type { AllTranslations, Translations } from './translations'

/**
 * The nine languages as all editions have them. Each but British English is a chunk of its own, which the browser
 * fetches when an owner reads that language.
 */
export const baseCatalogs: { [Language in keyof AllTranslations]: () => Promise<Translations> } = {
  da_DK: async () => (await import('./da_DK')).daDK,
  de_DE: async () => (await import('./de_DE')).deDE,
  en_CA: async () => (await import('./en_CA')).enCA,
  en_GB: () => Promise.resolve(enGB),
  en_US: async () => (await import('./en_US')).enUS,
  fi_FI: async () => (await import('./fi_FI')).fiFI,
  fr_CA: async () => (await import('./fr_CA')).frCA,
  nb_NO: async () => (await import('./nb_NO')).nbNO,
  sv_SE: async () => (await import('./sv_SE')).svSE,
}

const forThisEdition = (language: AvailableLanguages, catalog: Translations) =>
  mergeTexts(catalog, editionTexts[language] ?? {})

export const loadCatalog = async (language: AvailableLanguages) =>
  forThisEdition(language, await baseCatalogs[language]())

/** Here from the start: a first screen without a connection can be read. */
export const firstCatalog = forThisEdition('en_GB', enGB)
