import { useSyncExternalStore } from 'react'
import { Sentry } from '~/packages/monitoring'
import { setPageLanguage } from '~/packages/platform/page-language'
import { localeOf, type AvailableLanguages } from './languages'
import type { Catalog } from './text-lookup'
import { firstTexts, isAvailableLanguage, loadCatalog } from './texts/catalogs'
import { mergeTexts, type TextTree } from './texts/merge-texts'

const catalogs: Partial<Record<AvailableLanguages, TextTree>> = {}
const downloads: Partial<Record<AvailableLanguages, TextTree>> = {}
const listeners = new Set<() => void>()

const RETRY_MS = 10_000
let retry: ReturnType<typeof setTimeout> | undefined

let wantedLanguage: AvailableLanguages = 'en_GB'
let shown: Catalog = { language: wantedLanguage, texts: firstTexts }

const show = (language: AvailableLanguages, catalog: TextTree) => {
  shown = { language, texts: mergeTexts(catalog, downloads[language] ?? {}) }
  setPageLanguage(localeOf(language))
  listeners.forEach(listener => listener())
}

/** The texts of the language that is shown now. */
export const getShownCatalog = () => shown

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** The same for a component, which is drawn again when the texts change. */
export const useShownCatalog = () => useSyncExternalStore(subscribe, getShownCatalog)

/** Until a catalog is there, only the first screens and the dialogs have texts. */
export const useHasTexts = () => useShownCatalog().texts !== firstTexts

/**
 * Shows the texts in another language. It ends when they are there; of several wishes the latest wins, and a code
 * without a catalog changes nothing.
 */
export const changeLanguage = async (code: string) => {
  if (!isAvailableLanguage(code)) return
  wantedLanguage = code
  clearTimeout(retry)
  if (shown.language === code && catalogs[code]) return
  try {
    const catalog = (catalogs[code] ??= await loadCatalog(code))
    if (wantedLanguage === code) show(code, catalog)
  } catch (error) {
    // The browser couldn't fetch the texts: the owner reads on in the former language until they are there.
    Sentry.captureException(error)
    if (wantedLanguage === code) retry = setTimeout(() => void changeLanguage(code), RETRY_MS)
  }
}

/** Lays downloaded texts over a language's catalog, whichever of the two comes first. */
export const addTexts = (language: AvailableLanguages, texts: TextTree) => {
  const former = downloads[language] ?? {}
  const latest = mergeTexts(former, texts)
  if (JSON.stringify(latest) === JSON.stringify(former)) return // the same file comes every ten minutes
  downloads[language] = latest
  const catalog = catalogs[language]
  if (catalog && shown.language === language) show(language, catalog)
}
