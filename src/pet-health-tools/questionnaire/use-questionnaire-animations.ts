import { ReduceMotion, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useLater } from '~/packages/navigation'
import { featureConfigurations } from '~/packages/theme'
import type { QuestionnaireState } from './use-questionnaire-state'

const SLIDE = { duration: 150 }
/** What fades also does so where the system asks for less movement. */
const FADE = { duration: 150, reduceMotion: ReduceMotion.Never }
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

/** What is answered leaves to the left, and what comes next enters from the right; on the way back the other way. */
export const useQuestionnaireAnimations = ({ setState, setStep, step, count }: Shown) => {
  const later = useLater()
  const offset = useSharedValue(0)
  const opacity = useSharedValue(1)
  const progress = useSharedValue(0)
  const barOpacity = useSharedValue(0)

  const slide = (direction: Direction, change: () => void) => {
    const distance = direction === 'forward' ? DISTANCE : -DISTANCE
    offset.set(withTiming(-distance, SLIDE))
    opacity.set(withTiming(0, FADE))
    later(CHANGE_AFTER_MS, () => {
      change()
      offset.set(distance)
      opacity.set(0)
      offset.set(withTiming(0, SLIDE))
      opacity.set(withTiming(1, FADE))
    })
  }

  const animateProgress = (value: number, { duration = value ? 250 : 100 } = {}) => {
    progress.set(withTiming(value, { duration }))
    barOpacity.set(withTiming(value > 0 ? questionnaireProgressBarOpacity : 0, { duration: 200 }))
  }

  return {
    animateToState: (target: QuestionnaireState, direction: Direction) => slide(direction, () => setState(target)),
    animateToStep: (target: number) => {
      slide(target > step ? 'forward' : 'backward', () => setStep(target))
      animateProgress((target + 1) / count)
    },
    animateProgress,
    contentStyle: useAnimatedStyle(() => ({
      opacity: opacity.get(),
      transform: [{ translateX: offset.get() }],
    })),
    progressBarStyle: useAnimatedStyle(() => ({
      opacity: barOpacity.get(),
      width: `${progress.get() * 100}%`,
    })),
  }
}
