/*
 * Provides what the start, next and back buttons do, by putting tracking, step, progress and state
 * in the right order. It keeps no state of its own.
 */
import type { HealthToolKey } from '~/packages/constants'
import type { AnsweredQuestion, HealthToolQuestion } from '../questionnaire-types'
import type { useQuestionnaireAnimations } from './use-questionnaire-animations'
import type { useQuestionnaireState } from './use-questionnaire-state'
import { useQuestionnaireTrackingEvents } from './use-questionnaire-tracking-events'

type Animations = Pick<
  ReturnType<typeof useQuestionnaireAnimations>,
  'animateToState' | 'animateToStep' | 'animateProgress'
>
type State = Pick<ReturnType<typeof useQuestionnaireState>, 'setIsAtStart' | 'step' | 'setStep' | 'currentAnswers'>

interface Asked extends Animations, State {
  questions: HealthToolQuestion[]
  onFinishQuestionnaire?: (answers: AnsweredQuestion[]) => void
  tool: HealthToolKey
}

export const useQuestionnaireActions = ({
  animateToState,
  animateToStep,
  animateProgress,
  setIsAtStart,
  step,
  setStep,
  currentAnswers,
  questions,
  onFinishQuestionnaire,
  tool,
}: Asked) => {
  const { trackEventsForAnswers } = useQuestionnaireTrackingEvents({ questions, currentAnswers, tool })

  return {
    startQuestionnaire: () => {
      setIsAtStart(false)
      animateToState('in-progress', 'forward')
      animateProgress(1 / questions.length)
      // Set directly, without a slide of its own, because the change of state above already
      // slides. Going from -1 to 0 also tracks the first question as shown.
      setStep(0)
    },
    goToNextQuestionnaireStep: () => {
      // Comes first, while `step` still points at the question being left.
      trackEventsForAnswers(step)
      // With four questions, step 2 goes on to 3, and step 3 falls through to the end.
      if (step < questions.length - 1) return animateToStep(step + 1)
      // Read from the ref, since the answer just tapped isn't in this render's state yet.
      onFinishQuestionnaire?.(currentAnswers.current)
      animateToState('completed', 'forward')
    },
    onHeaderBack: () => {
      animateToStep(step - 1)
      // From the first question the step goes back to -1 and the progress to 0, and only then is
      // the opening view brought back as well.
      if (step > 0) return
      animateToState('not-started', 'backward')
      setIsAtStart(true)
    },
  }
}
