/*
 * Moves the content sideways while one view gives way to the next, and works out the progress bar.
 * The change itself is a callback that runs partway through, when the old content is fading out.
 */
import { useState } from 'react'
import { Animated, Platform } from 'react-native'
import { useLater } from '~/packages/navigation'
import { featureConfigurations } from '~/packages/theme'
import { useReducedMotion } from '~/packages/ui-kit/atoms'
import type { QuestionnaireState } from './use-questionnaire-state'

const SLIDE_MS = 150
/**
 * Half of `SLIDE_MS`: the old content is replaced while it is still on its way out.
 */
const CHANGE_AFTER_MS = 75
const DISTANCE = 100

const { questionnaireProgressBarOpacity } = featureConfigurations.healthTools

type Direction = 'forward' | 'backward'

interface Shown {
  setState: (state: QuestionnaireState) => void
  setStep: (step: number) => void
  step: number
  count: number
}

/**
 * The native driver is left to the phones; on the web the animation runs in JavaScript.
 */
const glide = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: SLIDE_MS, useNativeDriver: Platform.OS !== 'web' }).start()

/** What is answered leaves to the left, and what comes next enters from the right; on the way back the other way. */
export const useQuestionnaireAnimations = ({ setState, setStep, step, count }: Shown) => {
  const later = useLater()
  const isReduced = useReducedMotion()
  const [offset] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(1))
  const [progress, animateProgress] = useState(0)

  const slide = (direction: Direction, change: () => void) => {
    // With reduced motion the content stays in place and only fades.
    const distance = isReduced ? 0 : direction === 'forward' ? DISTANCE : -DISTANCE
    glide(offset, -distance)
    glide(opacity, 0)
    // Going forward, the content heads for -100; after 75 ms the change is made, the offset jumps
    // to 100 and glides back to 0. Setting the value also stops the glide that is still running,
    // so the new content doesn't start from where the old one was.
    later(CHANGE_AFTER_MS, () => {
      change()
      offset.setValue(distance)
      opacity.setValue(0)
      glide(offset, 0)
      glide(opacity, 1)
    })
  }

  return {
    animateToState: (target: QuestionnaireState, direction: Direction) => slide(direction, () => setState(target)),
    animateToStep: (target: number) => {
      slide(target > step ? 'forward' : 'backward', () => setStep(target))
      // Starts at once and doesn't wait for the change. Step 2 of 5 gives 3 / 5, a width of 60%;
      // going back to -1 gives 0, which hides the bar.
      animateProgress((target + 1) / count)
    },
    animateProgress,
    contentStyle: { opacity, transform: [{ translateX: offset }] },
    progressBarStyle: {
      width: `${progress * 100}%`,
      opacity: progress > 0 ? questionnaireProgressBarOpacity : 0,
    } as const,
  }
}
