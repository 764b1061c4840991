import Animated, {
  FadeIn,
  FadeInDown,
  FadeInRight,
  FadeInUp,
  FadeOut,
  FadeOutDown,
  FadeOutLeft,
  LinearTransition,
  ReduceMotion,
} from 'react-native-reanimated'
import { useFadeTiming, type FadeProps } from './use-fade-timing'

/** Fades in when it comes on the screen, out when it goes, and glides when its place changes. */
export const Fade = ({
  inMs,
  outMs,
  delayMs,
  outDelayMs,
  isFalling,
  isRising,
  isPassing,
  glideMs = 300,
  ...props
}: FadeProps) => {
  const timing = useFadeTiming({ inMs, outMs, delayMs, outDelayMs, isFalling, isRising, isPassing })
  const Entry = timing.isFalling ? FadeInUp : timing.isRising ? FadeInDown : timing.isPassing ? FadeInRight : FadeIn
  const Exit = timing.isFalling || timing.isRising ? FadeOutDown : timing.isPassing ? FadeOutLeft : FadeOut
  return (
    <Animated.View
      // The timing already follows the system's setting, which would drop the fades altogether.
      entering={Entry.duration(timing.inMs).delay(timing.delayMs).reduceMotion(ReduceMotion.Never)}
      exiting={Exit.duration(timing.outMs).delay(timing.outDelayMs).reduceMotion(ReduceMotion.Never)}
      layout={LinearTransition.duration(glideMs)}
      {...props}
    />
  )
}
