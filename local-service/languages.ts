import type { Context } from 'hono'

/** Words by language; a country's own form of it makes no difference to them. */
export type Words<Key extends string> = Record<'en' | 'da' | 'de' | 'fi' | 'fr' | 'nb' | 'sv', Record<Key, string>>

/** Takes "sv", "sv_SE" and "sv-SE". Another language gets English. */
export const wordsFor = <Key extends string>(words: Words<Key>, language: string) =>
  Object.entries(words).find(([code]) => code === language.slice(0, 2))?.[1] ?? words.en

export const requestLanguage = (context: Context) => context.req.header('Accept-Language') ?? ''
