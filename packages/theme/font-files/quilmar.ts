import archivoNarrow from '~/assets/fonts/archivo-narrow-600.ttf'
import hankenMedium from '~/assets/fonts/hanken-grotesk-500.ttf'
import hankenDemiBold from '~/assets/fonts/hanken-grotesk-600.ttf'

/** The file of each font family that the edition's theme names. */
export const fontFiles = {
  'MaisonNeue-Medium': hankenMedium,
  'MaisonNeue-DemiBold': hankenDemiBold,
  'Obviously-NarwSemi': archivoNarrow,
}
