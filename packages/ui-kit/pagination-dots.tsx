import { Animated, View } from 'react-native'
import { tw } from '~/packages/theme'

interface Props {
  /** Glides from one place to the next. */
  currentIndex: Animated.Value
  count: number
  testID?: string
}

/** One dot for each card, the present one dark. They follow the scrolling without being drawn anew. */
export const PaginationDots = ({ currentIndex, count, testID }: Props) => (
  <View testID={testID} style={tw`mb-3 flex-row justify-center`}>
    {Array.from({ length: count }, (_, position) => {
      const opacity = currentIndex.interpolate({
        inputRange: [position - 1, position, position + 1],
        outputRange: [0.3, 1, 0.3],
        extrapolate: 'clamp',
      })
      return (
        <Animated.View
          key={position}
          testID="PaginationDot"
          style={[tw`mx-1 h-2 w-2 rounded-full bg-black-1`, { opacity }]}
        />
      )
    })}
  </View>
)
