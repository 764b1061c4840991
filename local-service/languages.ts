import type { Context } from 'hono'

/** Words by language; a country's own form of it makes no difference to them. */
export type Words<Key extends string> = Record<'en' | 'da' | 'de' | 'fi' | 'fr' | 'nb' | 'sv', Record<Key, string>>

/** Takes "sv", "sv_SE" and "sv-SE". A language that isn't there gets English. */
export const wordsFor = <Key extends string>(
  words: Pick<Words<Key>, 'en'> & Partial<Words<Key>>,
  language: string,
): Record<Key, string> => Object.entries(words).find(([code]) => code === language.slice(0, 2))?.[1] ?? words.en

export const requestLanguage = (context: Context) => context.req.header('Accept-Language') ?? ''
