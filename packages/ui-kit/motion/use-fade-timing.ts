import type { ViewProps } from 'react-native'
import { useReducedMotion } from './use-reduced-motion'

export interface FadeProps extends ViewProps {
  inMs?: number
  outMs?: number
  /** Waits before it fades in, so that things can come one after the other. */
  delayMs?: number
  /** The same before it fades out. */
  outDelayMs?: number
  /** Comes a little way down from above, and leaves downwards. */
  isFalling?: boolean
  /** Comes a little way up from below, and leaves downwards. */
  isRising?: boolean
  /** Comes a little way from the right, and leaves to the left: what follows takes the place of what was. */
  isPassing?: boolean
  /** How long a phone lets it glide to another place. */
  glideMs?: number
}

const LONGEST_REDUCED_FADE_MS = 150

/** With reduced motion fades are short, and nothing waits or moves. */
export const useFadeTiming = ({
  inMs = 250,
  outMs = 200,
  delayMs = 0,
  outDelayMs = 0,
  isFalling = false,
  isRising = false,
  isPassing = false,
}: FadeProps) => {
  const isReduced = useReducedMotion()
  return isReduced
    ? {
        inMs: Math.min(inMs, LONGEST_REDUCED_FADE_MS),
        outMs: Math.min(outMs, LONGEST_REDUCED_FADE_MS),
        delayMs: 0,
        outDelayMs: 0,
        isFalling: false,
        isRising: false,
        isPassing: false,
      }
    : { inMs, outMs, delayMs, outDelayMs, isFalling, isRising, isPassing }
}
