/*
 * Places the needle in a square box of the given size, as a plain View at rest or as Swinging.
 */
import { View, type ViewStyle } from 'react-native'
import { Swinging } from './swinging'

interface Props {
  size: number
  color: string
  disableAnimation: boolean
}

/** The needle of the dial, swinging or at rest. */
export const ScaleNeedle = ({ size, color, disableAnimation }: Props) => {
  const Needle = disableAnimation ? View : Swinging
  // All but the width and the corners follow the size: at 160 the needle is 67.2 long. Its 33
  // degrees are also where the swing starts.
  const needle: ViewStyle = {
    position: 'absolute',
    bottom: size / 1.9,
    left: size / 2.4,
    width: 10,
    height: 0.42 * size,
    borderRadius: 5,
    backgroundColor: color,
    transformOrigin: 'bottom',
    transform: [{ rotate: '33deg' }],
  }
  return (
    <View style={{ width: size, height: size }}>
      <Needle style={needle} />
    </View>
  )
}
