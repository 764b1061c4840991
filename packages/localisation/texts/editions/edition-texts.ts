import type { AvailableLanguages } from '../../languages'
import type { TextChanges } from '../merge-texts'

/** The texts in which an edition differs from the common catalogs, for the languages that have any. */
export type EditionTexts = Partial<Record<AvailableLanguages, TextChanges>>
