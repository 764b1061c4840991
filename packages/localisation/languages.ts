import type { LanguageCode } from '~/packages/constants'

export type AvailableLanguages = LanguageCode

/** `Intl` says "en-GB" where the service and the catalogs say "en_GB". */
export const localeOf = (language: string) => language.replace('_', '-')
