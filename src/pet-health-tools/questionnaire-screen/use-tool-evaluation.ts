/*
 * Turns the answers of a questionnaire into a result that has cards to show. A known stored result
 * is there from the first render; otherwise `evaluateTool` sends the answers and keeps what comes
 * back. A run ends in either `evaluation` or `failure`, since both are cleared before the request
 * goes out.
 */
import { useState } from 'react'
import { Sentry, writtenError } from '~/packages/monitoring'
import type { Animal } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { useEvaluateQuestionnaireHealthToolMutation } from '../pet-health-tools-api'
import type { AnsweredQuestion, ToolEvaluation } from '../questionnaire-types'
import { hasResultCards, type QuestionnaireTool } from '../results/result-card'

interface Asked {
  lastResult?: string | null
  animal?: Animal
  animalId: number
  tool: QuestionnaireTool
}

/** The result: the stored one, or what the service makes of the answers. */
export const useToolEvaluation = ({ lastResult, animal, animalId, tool }: Asked) => {
  const [evaluate] = useEvaluateQuestionnaireHealthToolMutation()
  // The initializer runs on the first render only, so a `lastResult` that changes later doesn't
  // reach this state.
  const [evaluation, setEvaluation] = useState<ToolEvaluation | undefined>(() =>
    hasResultCards(tool, lastResult) ? { result: lastResult } : undefined,
  )
  // The answers are kept beside the error so that `retry` can send the very same ones; without a
  // failure there is no `retry` either.
  const [unevaluated, setUnevaluated] = useState<{ answers: AnsweredQuestion[]; failure: unknown }>()

  const [evaluateTool, isEvaluationLoading] = useOneAtATime(async (answeredQuestions: AnsweredQuestion[]) => {
    if (!animal) return Sentry.captureException('useToolEvaluation: Animal not found', { extra: { animalId, tool } })
    setEvaluation(undefined)
    setUnevaluated(undefined)
    try {
      const evaluated = await evaluate({ animalId: animal.id, answeredQuestions, tool }).unwrap()
      // Thrown inside the `try`, so a result without cards is reported and can be retried just
      // like a failed request.
      if (!hasResultCards(tool, evaluated.result)) throw writtenError('Unknown result')
      setEvaluation(evaluated)
    } catch (error) {
      Sentry.captureException('useToolEvaluation: Failed to evaluate health tool', { extra: { animalId, error, tool } })
      setUnevaluated({ answers: answeredQuestions, failure: error })
    }
  })

  return {
    isEvaluationLoading,
    evaluation,
    evaluateTool,
    failure: unevaluated?.failure,
    /** Sends the same answers again, after a failure. */
    retry: unevaluated && (() => void evaluateTool(unevaluated.answers)),
  }
}
