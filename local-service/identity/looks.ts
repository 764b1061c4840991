import { editions, runningEdition } from '../editions'
import { demonstrationPalette } from '../../packages/theme/palettes/demonstration'
import { insurerPalette } from '../../packages/theme/palettes/insurer'
import { mainPalette, type Palette } from '../../packages/theme/palettes/main'
import { telcoPalette } from '../../packages/theme/palettes/telco'

interface Look {
  colors: Palette
  /** Files of the folder of fonts. */
  heading: string
  text: string
  strong: string
  buttonRadius: number
}

const main: Look = {
  colors: mainPalette,
  heading: 'archivo-narrow/600SemiBold/ArchivoNarrow_600SemiBold',
  text: 'hanken-grotesk/500Medium/HankenGrotesk_500Medium',
  strong: 'hanken-grotesk/600SemiBold/HankenGrotesk_600SemiBold',
  buttonRadius: 12,
}

const inter = {
  text: 'inter/400Regular/Inter_400Regular',
  strong: 'inter/600SemiBold/Inter_600SemiBold',
  buttonRadius: 4,
}

const telco: Look = {
  colors: telcoPalette,
  heading: 'arimo/500Medium/Arimo_500Medium',
  text: 'arimo/400Regular/Arimo_400Regular',
  strong: 'arimo/500Medium/Arimo_500Medium',
  buttonRadius: 120,
}

/** How the page looks to those who come from an edition, and where they live unless the address says otherwise. */
const looks: Record<string, { look: Look; countryId: number; language: string }> = {
  quilmar: { look: main, countryId: 826, language: 'en_GB' },
  quilmarSE: { look: main, countryId: 752, language: 'sv_SE' },
  grelland: {
    look: { ...inter, colors: insurerPalette, heading: 'gelasio/700Bold/Gelasio_700Bold' },
    countryId: 840,
    language: 'en_US',
  },
  wenlo: { look: telco, countryId: 124, language: 'en_CA' },
  rozozedoz: {
    look: { ...inter, colors: demonstrationPalette, heading: 'inter/700Bold/Inter_700Bold' },
    countryId: 826,
    language: 'en_GB',
  },
}

/** `source` is "app." and the application's short name. Without one it is the edition that is being developed. */
export const findLook = (source = '') => {
  const edition = editions.find(({ APP_SHORT_NAME }) => source === `app.${APP_SHORT_NAME}`) ?? runningEdition
  return { edition, ...looks[edition.FLAVOUR]! }
}
