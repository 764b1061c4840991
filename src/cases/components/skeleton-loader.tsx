import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Fade, Shimmer } from '~/packages/ui-kit/atoms'

/** As the classes take it: 4, "24px", "40%". */
type Size = number | string

interface Props {
  rows?: number
  placeholdersPerRow?: number
  /** A list goes round with the placeholders of a row. */
  height?: Size | Size[]
  width?: Size | Size[]
  rowStyles?: string
  containerStyles?: string
}

const sizeAt = (sizes: Size | Size[], position: number) => {
  const size = Array.isArray(sizes) ? sizes[position % sizes.length] : sizes
  return typeof size === 'string' ? `[${size}]` : size
}

const numbers = (count: number) => Array.from({ length: count }, (_, position) => position)

/** Stands in the place of what is still loading, in its shape. */
export const SkeletonLoader = ({
  rows = 5,
  placeholdersPerRow = 2,
  height = 4,
  width = '100%',
  rowStyles = '',
  containerStyles = '',
}: Props) => (
  <View testID="SkeletonLoader" style={tw`flex-1 ${containerStyles}`}>
    {numbers(rows).map(row => (
      <Fade key={row} inMs={500 * (row + 1)} outMs={200} style={tw`${rowStyles}`}>
        {numbers(placeholdersPerRow).map(position => (
          <Shimmer
            key={position}
            {...tw.style(`h-${sizeAt(height, position)} w-${sizeAt(width, position)}`)}
            extraStyle="mb-3 rounded-small bg-black-3 opacity-25"
          />
        ))}
      </Fade>
    ))}
  </View>
)
