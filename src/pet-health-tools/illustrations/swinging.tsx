import type { ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

/** The needle of a dial that looks for its place, without end. It swings about its lower end. */
export const Swinging = ({ style, ...props }: ViewProps) => (
  <Animated.View
    {...props}
    style={[
      style,
      {
        animationName: { from: { transform: [{ rotate: '33deg' }] }, to: { transform: [{ rotate: '10deg' }] } },
        animationDuration: '1.5s',
        animationIterationCount: 'infinite',
        animationDirection: 'alternate',
        animationTimingFunction: 'ease-in-out',
      },
    ]}
  />
)
