import { View } from 'react-native'
import Animated from 'react-native-reanimated'

interface Props {
  size: number
  color: string
  disableAnimation: boolean
}

const RESTING = '33deg'

/** The needle of the dial. It swings about its lower end, or stands still. */
export const ScaleNeedle = ({ size, color, disableAnimation }: Props) => {
  const length = 0.42 * size
  const turnedBy = (rotate: string) => ({
    transform: [{ translateY: length / 2 }, { rotate }, { translateY: -length / 2 }],
  })
  const needle = {
    position: 'absolute',
    bottom: size / 1.9,
    left: size / 2.4,
    width: 10,
    height: length,
    borderRadius: 5,
    backgroundColor: color,
  } as const

  return (
    <View style={{ width: size, height: size }}>
      <Animated.View
        style={[
          needle,
          turnedBy(RESTING),
          !disableAnimation && {
            animationName: { from: turnedBy(RESTING), to: turnedBy('10deg') },
            animationDuration: '1.5s',
            animationIterationCount: 'infinite',
            animationDirection: 'alternate',
            animationTimingFunction: 'ease-in-out',
          },
        ]}
      />
    </View>
  )
}
