import type { ViewProps } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'

interface Props extends ViewProps {
  /** How long it takes to its next look. */
  ms: number
}

/** Glides whenever the width, the height, the transform or the opacity of its style changes. */
export const Gliding = ({ ms, style, ...props }: Props) => (
  <Animated.View
    {...props}
    style={[
      {
        transitionProperty: ['width', 'height', 'transform', 'opacity'],
        transitionDuration: useReducedMotion() ? 0 : ms,
        transitionTimingFunction: 'ease-in-out',
      },
      style,
    ]}
  />
)
