/*
 * Leads through a health check: a welcome page, the questions, the wait for the evaluation and the
 * result. One hook loads the pet and the questions, another holds the evaluation, and the
 * container picks the view from what they report. With a stored result the questions are passed
 * over. When there is nothing useful to show, the screen removes itself.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { View } from 'react-native'
import { removeRoute, StackActions, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { QuestionnaireContainer } from '../questionnaire/questionnaire-container'
import type { QuestionnaireTool } from '../results/result-card'
import { EvaluationView } from './evaluation-view'
import { InitialView } from './initial-view'
import { ResultView } from './result-view'
import { useArtificialLoading } from './use-artificial-loading'
import { useScreenTracking } from './use-screen-tracking'
import { useToolData } from './use-tool-data'
import { useToolEvaluation } from './use-tool-evaluation'

/** Asks about a pet and tells what the answers mean, or what they meant the last time. */
export const QuestionnaireHealthToolScreen = () => {
  // As the key, a change from 'healthy_weight' to undefined mounts HealthCheck anew and drops its
  // evaluation and answers.
  const { lastResult } = useRoute<ScreenRoute<'QuestionnaireHealthToolScreen'>>().params
  // A link may lead from a stored result to the check itself.
  return <HealthCheck key={lastResult} />
}

const HealthCheck = () => {
  const navigation = useNavigation()
  const { key, params } = useRoute<ScreenRoute<'QuestionnaireHealthToolScreen'>>()
  const { animalId, goBackOnFinish, closeBtnType, lastPerformedAt, lastResult } = params
  const tool = params.tool as QuestionnaireTool // the weight tracker has a screen of its own

  useScreenTracking({ tool })
  const { animal, questions, isInitialLoading, hasFailed } = useToolData({ animalId, tool })
  const { evaluation, isEvaluationLoading, evaluateTool, failure, retry } = useToolEvaluation({
    lastResult,
    animal,
    animalId,
    tool,
  })
  // Stays true for a moment after the request has ended, so EvaluationView can still be shown
  // while the evaluation is already there. A stored result that needs no request isn't held up.
  const isPreparing = useArtificialLoading({ isLoading: isEvaluationLoading })
  // Removes this route by its key, whichever route is on top by then.
  const close = () => removeRoute(key)

  // A result can be read without the questions.
  const isUseless = hasFailed && !(animal && evaluation)
  // Navigation changes other components' state, so it has to wait for an effect instead of
  // happening during the render.
  useEffect(() => {
    if (isUseless) removeRoute(key)
  }, [isUseless, key])

  // The new route gets neither lastResult nor lastPerformedAt and therefore starts with the
  // welcome page. How the check ends is carried over.
  const checkAgain = () =>
    navigation.dispatch(
      StackActions.replace('QuestionnaireHealthToolScreen', { animalId, goBackOnFinish, closeBtnType, tool }),
    )

  // The result needs three things at once: an evaluation, the end of the short wait and the pet.
  // Until then EvaluationView takes its place. The date is passed only with a stored result, so a
  // fresh one offers no new check.
  return (
    <QuestionnaireContainer
      tool={tool}
      questions={questions}
      onClose={close}
      onFinishQuestionnaire={answers => void evaluateTool(answers)}
      disableFooterButtonOverride={isInitialLoading || questions.length === 0}
      existingResult={evaluation !== undefined}
      initialQuestionnaireView={
        isInitialLoading || !animal ? (
          <View testID="InitialViewLoadingSpinner" style={tw`grow justify-center`}>
            <LoadingSpinner />
          </View>
        ) : (
          <InitialView animal={animal} tool={tool} />
        )
      }
      resultQuestionnaireView={
        evaluation && !isPreparing && animal ? (
          <ResultView
            tool={tool}
            result={evaluation.result}
            animal={animal}
            goBackOnFinish={goBackOnFinish}
            lastPerformedAt={lastResult ? lastPerformedAt : undefined}
            onPressCheckAgain={checkAgain}
            closeBtnType={closeBtnType}
            onClose={close}
          />
        ) : (
          <EvaluationView tool={tool} failure={failure} onRetry={retry} onClose={close} />
        )
      }
    />
  )
}
