import Animated, { FadeIn, FadeOut, LinearTransition, ReduceMotion } from 'react-native-reanimated'
import { useFadeTiming, type FadeProps } from './fade-timing'

/** Fades in when it comes on the screen, out when it goes, and glides when its place changes. */
export const Fade = ({ inMs, outMs, delayMs, ...props }: FadeProps) => {
  const timing = useFadeTiming({ inMs, outMs, delayMs })
  return (
    <Animated.View
      // The timing already follows the system's setting, which would drop the fades altogether.
      entering={FadeIn.duration(timing.inMs).delay(timing.delayMs).reduceMotion(ReduceMotion.Never)}
      exiting={FadeOut.duration(timing.outMs).reduceMotion(ReduceMotion.Never)}
      layout={LinearTransition}
      {...props}
    />
  )
}
