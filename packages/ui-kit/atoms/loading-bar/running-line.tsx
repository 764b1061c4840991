import { useEffect } from 'react'
import type { ViewProps } from 'react-native'
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { COMPLETION_MS, RUN_MS } from './timing'

// The line shows what goes on, so it runs with reduced motion too.
const run = { duration: RUN_MS, easing: Easing.inOut(Easing.ease), reduceMotion: ReduceMotion.Never }
const complete = { duration: COMPLETION_MS, reduceMotion: ReduceMotion.Never }

/** Runs from left to right, again and again; at the end it goes on from where it stands. */
export const RunningLine = ({ isLoading, style, ...props }: ViewProps & { isLoading: boolean }) => {
  const progress = useSharedValue(0)

  useEffect(() => {
    if (isLoading) progress.set(0)
    progress.set(
      isLoading ? withRepeat(withTiming(1, run), -1, false, undefined, ReduceMotion.Never) : withTiming(1, complete),
    )
  }, [isLoading, progress])

  const grown = useAnimatedStyle(() => ({ transformOrigin: 'left', transform: [{ scaleX: progress.get() }] }))
  return <Animated.View {...props} style={[style, grown]} />
}
