import { flavour } from '../../editions/flavour'
import grelland from '../../editions/grelland'
import quilmar from '../../editions/quilmar'
import quilmarSE from '../../editions/quilmarSE'
import rozozedoz from '../../editions/rozozedoz'
import wenlo from '../../editions/wenlo'
import { demonstrationPalette } from '../../packages/theme/palettes/demonstration'
import { insurerPalette } from '../../packages/theme/palettes/insurer'
import { mainPalette } from '../../packages/theme/palettes/main'
import { telcoPalette } from '../../packages/theme/palettes/telco'

const main = {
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

const telco = {
  colors: telcoPalette,
  heading: 'arimo/500Medium/Arimo_500Medium',
  text: 'arimo/400Regular/Arimo_400Regular',
  strong: 'arimo/500Medium/Arimo_500Medium',
  buttonRadius: 120,
}

/** How the page looks to those who come from an edition, and where they live unless the address says otherwise. */
const looks = [
  { edition: quilmar, look: main, countryId: 826, language: 'en_GB' },
  { edition: quilmarSE, look: main, countryId: 752, language: 'sv_SE' },
  {
    edition: grelland,
    look: { ...inter, colors: insurerPalette, heading: 'gelasio/700Bold/Gelasio_700Bold' },
    countryId: 840,
    language: 'en_US',
  },
  { edition: wenlo, look: telco, countryId: 124, language: 'en_CA' },
  {
    edition: rozozedoz,
    look: { ...inter, colors: demonstrationPalette, heading: 'inter/700Bold/Inter_700Bold' },
    countryId: 826,
    language: 'en_GB',
  },
]

/** `source` is "app." and the application's short name. Without one it is the edition that is being developed. */
export const findLook = (source = '') =>
  looks.find(({ edition }) => source === `app.${edition.APP_SHORT_NAME}`) ??
  looks.find(({ edition }) => edition.FLAVOUR === flavour) ??
  looks[0]!
