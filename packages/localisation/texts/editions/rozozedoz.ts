import type { EditionTexts } from './edition-texts'

/** The demonstration shows the common texts. */
export const editionTexts: EditionTexts = {}
