import type { AvailableLanguages } from '../languages'
import { enGB } from './en_GB'
import type { Translations } from './translations'

/** Shown until a language has a catalog of its own. */
const british = () => Promise.resolve<Translations>(enGB)

/**
 * The nine languages. Each but British English is a chunk of its own, which the browser fetches when an owner reads that
 * language.
 */
export const catalogs: Record<AvailableLanguages, () => Promise<Translations>> = {
  da_DK: british,
  de_DE: british,
  en_CA: british,
  en_GB: british,
  en_US: british,
  fi_FI: british,
  fr_CA: british,
  nb_NO: british,
  sv_SE: british,
}
