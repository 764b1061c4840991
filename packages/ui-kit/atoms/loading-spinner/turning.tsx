import type { ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

/** One turn a second, without end. It shows that something happens, so it turns with reduced motion too. */
export const Turning = ({ style, ...props }: ViewProps) => (
  <Animated.View
    {...props}
    style={[
      {
        animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
        animationDuration: '1s',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'linear',
      },
      style,
    ]}
  />
)
