import { createInstance } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { Sentry } from '~/packages/monitoring'
import { isAvailableLanguage, type AvailableLanguages } from './languages'
import type { PlainTextKey, TextKey, TextLookup } from './text-keys'
import { catalogs } from './texts/catalogs'
import { enGB } from './texts/en_GB'
import { mergeTexts, type TextTree } from './texts/merge-texts'
import { withPluralEndings } from './texts/plural-endings'

const catalogsHere: Partial<Record<AvailableLanguages, TextTree>> = { en_GB: enGB }
const downloads: Partial<Record<AvailableLanguages, TextTree>> = {}
let wantedLanguage: AvailableLanguages = 'en_GB'

const facility = createInstance()
void facility.use(initReactI18next).init({
  lng: wantedLanguage,
  fallbackLng: false,
  load: 'currentOnly',
  initAsync: false,
  resources: { en_GB: { translation: withPluralEndings(enGB) } },
  nsSeparator: false,
  returnEmptyString: false,
  interpolation: { escapeValue: false }, // texts carry markup, and React escapes what it draws as plain text
  parseMissingKeyHandler: (key: string) => {
    console.error(`"${key}" not found.`)
    return key
  },
})

/** Downloaded texts lie over the catalog, whichever came first. */
const handOver = (language: AvailableLanguages) => {
  const catalog = catalogsHere[language]
  if (!catalog) return
  const texts = withPluralEndings(mergeTexts(catalog, downloads[language] ?? {}))
  facility.addResourceBundle(language, 'translation', texts)
}

const loadCatalog = async (language: AvailableLanguages) => {
  if (catalogsHere[language]) return
  catalogsHere[language] = await catalogs[language]()
  handOver(language)
}

/** The one text lookup of the application. */
const i18n = {
  /** The text of a key with its values in place. */
  t: facility.t as unknown as TextLookup,

  /** The language that is shown now. */
  get language() {
    return facility.language as AvailableLanguages
  },

  /** The language that is shown now comes first. */
  get languages() {
    return facility.languages as readonly AvailableLanguages[]
  },

  /**
   * Shows the texts in another language. It ends when they are there; a code without a catalog changes nothing, and of
   * several wishes the latest wins.
   */
  async changeLanguage(code: string) {
    if (!isAvailableLanguage(code)) return
    wantedLanguage = code
    try {
      await loadCatalog(code)
    } catch (error) {
      Sentry.captureException(error) // the browser couldn't fetch the texts: the owner reads on as before
      return
    }
    if (wantedLanguage === code) await facility.changeLanguage(code)
  },

  /** Lays texts over a language's catalog. What is on the screen follows with the next `changeLanguage`. */
  addTexts(language: AvailableLanguages, texts: TextTree) {
    downloads[language] = mergeTexts(downloads[language] ?? {}, texts)
    handOver(language)
  },

  /** Whether there is a text for a key that may come from outside. */
  exists: (key: string) => facility.exists(key, { returnObjects: false }),
}

export default i18n

/**
 * The key of a text that a value from the service chooses, or nothing where the catalogs have none for that value:
 *
 *     const key = findKey(`features.animals.animal_type.${animal.type}`)
 *     return key ? t(key) : animal.type
 *
 * A value of a type that the compiler knows (`'cat' | 'dog'`) needs no search: t(`features.animals.animal_type.${type}`).
 */
export const findKey = ((key: string) => (i18n.exists(key) ? key : undefined)) as <Pattern extends string>(
  key: Pattern,
) => Extract<TextKey, Pattern> | undefined

/** The text of a key that needs no values. It takes nothing else, so that a list of keys can be mapped with it. */
export const t = (key: PlainTextKey) => i18n.t(key)
