import type { TextTree } from './merge-texts'

/** The catalogs mark a plural text with "_plural"; the text lookup asks for "_other" and, in French, also for "_many". */
export const withPluralEndings = (texts: TextTree): TextTree =>
  Object.fromEntries(
    Object.entries(texts).flatMap(([segment, text]): [string, string | TextTree][] => {
      if (typeof text === 'object') return [[segment, withPluralEndings(text)]]
      if (!segment.endsWith('_plural')) return [[segment, text]]
      const singular = segment.slice(0, -'_plural'.length)
      return [segment, `${singular}_other`, `${singular}_many`].map(ending => [ending, text])
    }),
  )
