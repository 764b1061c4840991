import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'

const { swinging } = StyleSheet.create({
  swinging: {
    animationKeyframes: { from: { transform: 'rotate(33deg)' }, to: { transform: 'rotate(10deg)' } },
    animationDuration: '1.5s',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
})

/** The needle of a dial that looks for its place, without end. It swings about its lower end. */
export const Swinging = ({ style, ...props }: ViewProps) => <View {...props} style={[style, swinging]} />
