import { formatCurrency } from './currency'
import { localeOf, type AvailableLanguages } from './languages'
import type { TextTree } from './texts/merge-texts'

export interface Catalog {
  language: AvailableLanguages
  texts: TextTree
}

export type Values = Record<string, string | number | undefined>

/** The text under a dotted key. An empty text counts as none. */
export const findText = ({ texts }: Catalog, key: string) => {
  let found: string | TextTree | undefined = texts
  for (const segment of key.split('.')) {
    found = typeof found === 'object' && Object.hasOwn(found, segment) ? found[segment] : undefined
  }
  return typeof found === 'string' && found ? found : undefined
}

const isSingular = (count: number, language: AvailableLanguages) => count === 1 || (count === 0 && language === 'fr_CA')

const fillIn = (text: string, values: Values, language: AvailableLanguages) =>
  text.replace(/{{\s*(\w+)(, currency)?\s*}}/g, (_placeholder, name: string, isPrice?: string) =>
    isPrice ? formatCurrency(Number(values[name]), localeOf(language), values) : String(values[name] ?? ''),
  )

/**
 * The text of a key with its values in place, as they are: texts carry markup. A text that depends on a number has a
 * second form under its key with "_plural". A missing text shows its key.
 */
export const lookUp = (catalog: Catalog, key: string, values: Values = {}) => {
  const { count } = values
  const plural = typeof count === 'number' && !isSingular(count, catalog.language)
  const text = (plural && findText(catalog, `${key}_plural`)) || findText(catalog, key)
  if (text) return fillIn(text, values, catalog.language)
  console.error(`"${key}" not found.`)
  return key
}
