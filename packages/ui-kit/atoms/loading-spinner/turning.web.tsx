import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'

const { turning } = StyleSheet.create({
  turning: {
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationDuration: '1s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
})

/** One turn a second, without end. It shows that something happens, so it turns with reduced motion too. */
export const Turning = ({ style, ...props }: ViewProps) => <View {...props} style={[turning, style]} />
