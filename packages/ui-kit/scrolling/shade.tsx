import { Animated, type ViewStyle } from 'react-native'

interface Props {
  boxShadow: string
  opacity?: Animated.WithAnimatedValue<ViewStyle['opacity']>
}

/** The shadow of the bar that holds it. It is a layer of its own, so that it can fade without anything being drawn anew. */
export const Shade = ({ boxShadow, opacity }: Props) => (
  <Animated.View testID="Shade" pointerEvents="none" style={{ position: 'absolute', inset: 0, boxShadow, opacity }} />
)
