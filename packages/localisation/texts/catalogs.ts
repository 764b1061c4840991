import { editionTexts } from '~/packages/localisation/texts/editions/running'
import type { AvailableLanguages } from '../languages'
import { identity } from './en_GB/identity'
import { account } from './en_GB/other-features'
import { global, utilities } from './en_GB/shared'
import { mergeTexts, type TextChanges } from './merge-texts'
import type { AllTranslations, Translations } from './translations'

const british = () => import('./en_GB')

// A variant doesn't import the British texts itself: what several chunks share comes with the first script.
const englishWith = async (variant: Promise<TextChanges>) => mergeTexts<Translations>(await british(), await variant)

/**
 * The nine languages as all editions have them. Each is a chunk of its own, which the browser fetches when an owner reads
 * that language.
 */
export const baseCatalogs: { [Language in keyof AllTranslations]: () => Promise<Translations> } = {
  da_DK: () => import('./da_DK'),
  de_DE: () => import('./de_DE'),
  en_CA: () => englishWith(import('./en_CA').then(({ enCA }) => enCA)),
  en_GB: british,
  en_US: () => englishWith(import('./en_US').then(({ enUS }) => enUS)),
  fi_FI: () => import('./fi_FI'),
  fr_CA: () => import('./fr_CA'),
  nb_NO: () => import('./nb_NO'),
  sv_SE: () => import('./sv_SE'),
}

/** Codes also come from storage, from the identity service and from links. */
export const isAvailableLanguage = (code: string): code is AvailableLanguages => Object.hasOwn(baseCatalogs, code)

export const loadCatalog = async (language: AvailableLanguages) =>
  mergeTexts(await baseCatalogs[language](), editionTexts[language] ?? {})

/** What the first screens and the dialogs for a lost connection say: it can be read before a catalog is there. */
export const firstTexts = mergeTexts({ features: { account, identity }, global, utilities }, editionTexts.en_GB ?? {})
