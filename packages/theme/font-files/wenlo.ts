import arimoRegular from '~/assets/fonts/arimo-400.ttf'
import arimoMedium from '~/assets/fonts/arimo-500.ttf'
import arimoBold from '~/assets/fonts/arimo-700.ttf'

/** The file of each font family that the edition's theme names. */
export const fontFiles = {
  HNforDalbry: arimoRegular,
  'HNforDalbry-Md': arimoMedium,
  'HNforDalbry-Bd': arimoBold,
}
