import { editions, runningEdition } from '../editions'
import { grellandPalette } from '../../packages/theme/palettes/grelland'
import { quilmarPalette, type Palette } from '../../packages/theme/palettes/quilmar'
import { rozozedozPalette } from '../../packages/theme/palettes/rozozedoz'
import { wenloPalette } from '../../packages/theme/palettes/wenlo'

interface Look {
  colors: Palette
  /** Files of the folder of fonts. */
  heading: string
  text: string
  strong: string
  buttonRadius: number
}

const quilmar: Look = {
  colors: quilmarPalette,
  heading: 'archivo-narrow-600',
  text: 'hanken-grotesk-500',
  strong: 'hanken-grotesk-600',
  buttonRadius: 12,
}

const inter = {
  text: 'inter-400',
  strong: 'inter-600',
  buttonRadius: 4,
}

const wenlo: Look = {
  colors: wenloPalette,
  heading: 'arimo-500',
  text: 'arimo-400',
  strong: 'arimo-500',
  buttonRadius: 120,
}

/** How the page looks to those who come from an edition, and where they live unless the address says otherwise. */
const looks: Record<string, { look: Look; countryId: number; language: string }> = {
  quilmar: { look: quilmar, countryId: 826, language: 'en_GB' },
  quilmarSE: { look: quilmar, countryId: 752, language: 'sv_SE' },
  grelland: {
    look: { ...inter, colors: grellandPalette, heading: 'gelasio-700' },
    countryId: 840,
    language: 'en_US',
  },
  wenlo: { look: wenlo, countryId: 124, language: 'en_CA' },
  rozozedoz: {
    look: { ...inter, colors: rozozedozPalette, heading: 'inter-700' },
    countryId: 826,
    language: 'en_GB',
  },
}

/** `source` is "app." and the application's short name. Without one it is the edition that is being developed. */
export const findLook = (source = '') => {
  const edition = editions.find(({ APP_SHORT_NAME }) => source === `app.${APP_SHORT_NAME}`) ?? runningEdition
  return { edition, ...looks[edition.FLAVOUR]! }
}
