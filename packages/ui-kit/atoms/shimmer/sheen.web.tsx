import { StyleSheet, View, type ViewStyle } from 'react-native'

const { sheen } = StyleSheet.create({
  sheen: {
    height: '100%',
    backgroundImage: 'linear-gradient(90deg, #ffffff00, #ffffff99, #ffffff00)',
    animationKeyframes: { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
    animationDuration: '1.4s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
})

/** A light that runs over the bar. */
export const Sheen = () => <View style={sheen} />
