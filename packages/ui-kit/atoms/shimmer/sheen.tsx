import Animated from 'react-native-reanimated'

/** A light that runs over the bar. */
export const Sheen = () => (
  <Animated.View
    style={{
      height: '100%',
      experimental_backgroundImage: 'linear-gradient(90deg, #ffffff00, #ffffff99, #ffffff00)',
      animationName: { from: { transform: [{ translateX: '-100%' }] }, to: { transform: [{ translateX: '100%' }] } },
      animationDuration: '1.4s',
      animationIterationCount: 'infinite',
      animationTimingFunction: 'linear',
    }}
  />
)
