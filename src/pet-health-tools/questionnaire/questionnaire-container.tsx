/*
 * Runs a questionnaire from its opening view through the questions to the result view. The state
 * hook holds the step and the answers, the animations hook wraps its setters in a slide, and the
 * actions hook combines both into what the buttons call. `state` decides which view is drawn, and
 * `step` which question. A result that exists already skips the questions.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Animated, View } from 'react-native'
import type { HealthToolKey } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { focusScreenReader } from '~/packages/platform/screen-reader'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper, StepIntro } from '~/packages/ui-kit'
import { Fade, Veil } from '~/packages/ui-kit/atoms'
import type { AnsweredQuestion, HealthToolOption, HealthToolQuestion } from '../questionnaire-types'
import { InformationQuestion } from './information-question'
import { MultipleChoiceQuestion } from './multiple-choice-question'
import { QuestionnaireFooter } from './questionnaire-footer'
import { QuestionnaireHeader } from './questionnaire-header'
import { SingleChoiceQuestion } from './single-choice-question'
import { useQuestionnaireActions } from './use-questionnaire-actions'
import { useQuestionnaireAnimations } from './use-questionnaire-animations'
import { useQuestionnaireState } from './use-questionnaire-state'

interface Props {
  initialQuestionnaireView: ReactNode
  resultQuestionnaireView: ReactNode
  /** None while they are loading. */
  questions: HealthToolQuestion[]
  onClose: () => void
  /**
   * Gets the answers after the last question, just before the slide to the result view starts. An
   * information screen has an entry too, with no answers in it.
   */
  onFinishQuestionnaire?: (answers: AnsweredQuestion[]) => void
  /**
   * Disables the footer button whatever the step or the answers; it doesn't hide it.
   */
  disableFooterButtonOverride?: boolean
  /** There is a result already: it shows at once. */
  existingResult: boolean
  tool: HealthToolKey
}

/** Asks one question after the other, between the views with which its host begins and ends. */
export const QuestionnaireContainer = ({
  initialQuestionnaireView,
  resultQuestionnaireView,
  questions,
  onClose,
  onFinishQuestionnaire,
  disableFooterButtonOverride,
  existingResult,
  tool,
}: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.body_condition' })
  // The order of these three hooks matters: the animations need the setters from here, and the
  // actions need both. `asked` carries whatever isn't taken out by name.
  const { isFooterVisible, isFooterEnabled, ...asked } = useQuestionnaireState({
    questions,
    disableFooterButtonOverride,
    tool,
  })
  const { state, setState, step, answers, storeAnswer } = asked
  const count = questions.length
  const { contentStyle, progressBarStyle, ...animations } = useQuestionnaireAnimations({ ...asked, count })
  const { startQuestionnaire, goToNextQuestionnaireStep, onHeaderBack } = useQuestionnaireActions({
    ...asked,
    ...animations,
    questions,
    onFinishQuestionnaire,
    tool,
  })

  const isStarted = state === 'in-progress'
  // The button that led here has gone, and the focus with it.
  const content = useRef<View>(null)
  // Runs when the questions appear and again at each new step, because the content view stays
  // mounted from one question to the next and wouldn't draw the focus by itself.
  useEffect(() => {
    if (isStarted) focusScreenReader(content.current)
  }, [isStarted, step])

  // Starts as false even if there is a result, so that the comparison below also catches one that
  // exists on the first render.
  const [hadResult, setHadResult] = useState(false)
  // Set during rendering and not in an effect, so React renders again before the opening view can
  // flash up. Only the change to true moves the state. When the result goes away, just `hadResult`
  // follows, which lets the next result complete the questionnaire again.
  if (existingResult !== hadResult) {
    setHadResult(existingResult)
    if (existingResult) setState('completed')
  }

  // Has to stay below all the hooks, since they must run in the same order on every render.
  if (state === 'completed')
    return (
      <Fade testID="QuestionnaireResultView" inMs={150} style={tw`flex-1 bg-main`}>
        {resultQuestionnaireView}
        <Veil hasWayBack />
      </Fade>
    )

  // Undefined while `step` is -1 or the questions are still loading, hence the optional access
  // further down.
  const question = questions[step]
  const answer = (answered: HealthToolQuestion, option: HealthToolOption) => {
    // Must come before going on: it writes the answers to a ref at once, and the next step reads
    // that ref for analytics and, after the last question, for `onFinishQuestionnaire`.
    storeAnswer(answered, option)
    // A multiple choice stays where it is, as more options may follow; there the footer button
    // goes on.
    if (answered.type === 'single_choice') goToNextQuestionnaireStep()
  }

  return (
    <View style={tw`flex-1`}>
      <ScrollableShadedWrapper
        testID="QuestionnaireContainer"
        extraHeaderStyle="pb-0"
        scrollViewProps={{ bounces: false, overScrollMode: 'never' }}
        header={
          <QuestionnaireHeader
            state={state}
            step={step}
            count={count}
            progressBarStyle={progressBarStyle}
            onBack={onHeaderBack}
            onClose={onClose}
          />
        }
        footer={
          isFooterVisible ? (
            <QuestionnaireFooter
              text={isStarted ? t('next') : t('start')}
              isEnabled={isFooterEnabled}
              onPress={isStarted ? goToNextQuestionnaireStep : startQuestionnaire}
            />
          ) : undefined
        }
      >
        <Animated.View style={[tw`grow`, contentStyle]}>
          {isStarted ? (
            <View ref={content} testID="QuestionnaireContentView" style={tw`gap-6 px-6 pb-6 pt-8`}>
              <StepIntro title={question?.title} text={question?.description ?? undefined} />
              {question?.type === 'single_choice' && <SingleChoiceQuestion question={question} onAnswer={answer} />}
              {question?.type === 'multiple_choice' && (
                <MultipleChoiceQuestion question={question} chosen={answers[step]?.answers ?? []} onAnswer={answer} />
              )}
              {question?.type === 'information_screen' && <InformationQuestion question={question} />}
            </View>
          ) : (
            <View testID="QuestionnaireInitialView" style={tw`grow`}>
              {initialQuestionnaireView}
            </View>
          )}
        </Animated.View>
      </ScrollableShadedWrapper>
      <Veil key={`${state} ${step}`} hasWayBack />
    </View>
  )
}
