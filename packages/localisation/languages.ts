import type { LanguageCode } from '~/packages/constants'

export type AvailableLanguages = LanguageCode

const languages: Record<AvailableLanguages, true> = {
  da_DK: true,
  de_DE: true,
  en_CA: true,
  en_GB: true,
  en_US: true,
  fi_FI: true,
  fr_CA: true,
  nb_NO: true,
  sv_SE: true,
}

/** Codes also come from storage, from the identity service and from links. */
export const isAvailableLanguage = (code: string): code is AvailableLanguages => Object.hasOwn(languages, code)

/** `Intl` says "en-GB" where the service and the catalogs say "en_GB". */
export const localeOf = (language: string) => language.replace('_', '-')
