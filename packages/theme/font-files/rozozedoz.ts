import interRegular from '~/assets/fonts/inter-400.ttf'
import interMedium from '~/assets/fonts/inter-500.ttf'
import interSemiBold from '~/assets/fonts/inter-600.ttf'
import interBold from '~/assets/fonts/inter-700.ttf'

/** The file of each font family that the edition's theme names. */
export const fontFiles = {
  'Inter-Regular': interRegular,
  'Inter-Medium': interMedium,
  'Inter-SemiBold': interSemiBold,
  'Inter-Bold': interBold,
}
