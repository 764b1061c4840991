import { View, type ViewProps, type ViewStyle } from 'react-native'
import { useReducedMotion } from './use-reduced-motion'

interface Props extends ViewProps {
  /** How long it takes to its next look. */
  ms: number
}

/** Glides whenever the width, the height, the transform or the opacity of its style changes. */
export const Gliding = ({ ms, style, ...props }: Props) => {
  const transition = {
    transitionProperty: 'width, height, transform, opacity, visibility',
    transitionDuration: `${useReducedMotion() ? 0 : ms}ms`,
    transitionTimingFunction: 'ease-in-out',
  }
  return <View {...props} style={[transition as ViewStyle, style]} />
}
