import { Config } from '~/packages/constants'
import { Flavour } from '~/packages/theme'
import type { EditionTexts } from './edition-texts'
import { insurerTexts } from './insurer'
import { mainTexts } from './main'
import { telcoTexts } from './telco'

const editionTexts: Record<string, EditionTexts | undefined> = {
  [Flavour.QUILMAR]: mainTexts,
  [Flavour.QUILMAR_SE]: mainTexts,
  [Flavour.GRELLAND]: insurerTexts,
  [Flavour.WENLO]: telcoTexts,
  [Flavour.ROZOZEDOZ]: {},
}

/** A build that names no edition, or an unknown one, is Quilmar's own. */
export const runningEditionTexts = editionTexts[Config.FLAVOUR] ?? mainTexts
