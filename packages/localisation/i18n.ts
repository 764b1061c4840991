import { addTexts, changeLanguage, getShownCatalog } from './shown-catalog'
import type { PlainTextKey, TextKey, TextLookup } from './text-keys'
import { findText, lookUp } from './text-lookup'

const textOf: TextLookup = (key, ...[values]) => lookUp(getShownCatalog(), key, values)

/** The one text lookup of the application. */
const i18n = {
  /** The text of a key with its values in place. */
  t: textOf,

  /** The language that is shown now. */
  get language() {
    return getShownCatalog().language
  },

  /** The language that is shown now comes first. */
  get languages() {
    return [i18n.language]
  },

  changeLanguage,
  addTexts,

  /** Whether there is a text for a key that may come from outside. */
  exists: (key: string) => findText(getShownCatalog(), key) !== undefined,
}

export default i18n

/** The text of a key that needs no values. It takes nothing else, so that a list of keys can be mapped with it. */
export const t = (key: PlainTextKey) => lookUp(getShownCatalog(), key)

/**
 * The key of a text that a value from the service chooses, or nothing where there is no text for that value:
 *
 *     const key = findKey(`features.cases.action_pill.${latestAction}`)
 *     return key && <Pill text={t(key)} />
 *
 * A value that the compiler knows needs no search: with `'new' | 'updated'` the same key goes to `t` as it is.
 */
export const findKey = ((key: string) => (i18n.exists(key) ? key : undefined)) as <Pattern extends string>(
  key: Pattern,
) => Extract<TextKey, Pattern> | undefined

/** The service may send a finished text, or the key of one of ours. */
export const textOrItsKey = (text: string) => findText(getShownCatalog(), text) ?? text
