import gelasioBold from '~/assets/fonts/gelasio-700.ttf'
import interLight from '~/assets/fonts/inter-300.ttf'
import interRegular from '~/assets/fonts/inter-400.ttf'
import interMedium from '~/assets/fonts/inter-500.ttf'
import interSemiBold from '~/assets/fonts/inter-600.ttf'

/** The file of each font family that the edition's theme names. */
export const fontFiles = {
  'Inter-Light': interLight,
  'Inter-Regular': interRegular,
  'Inter-Medium': interMedium,
  'Inter-SemiBold': interSemiBold,
  'Gelasio-Bold': gelasioBold,
}
