import { useRef, useState } from 'react'
import { Sentry } from '~/packages/monitoring'
import type { Animal } from '~/packages/service-access'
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
  const [evaluate, { isLoading: isEvaluationLoading }] = useEvaluateQuestionnaireHealthToolMutation()
  const [evaluation, setEvaluation] = useState<ToolEvaluation | undefined>(() =>
    hasResultCards(tool, lastResult) ? { result: lastResult } : undefined,
  )
  const [unevaluated, setUnevaluated] = useState<AnsweredQuestion[]>()
  const isBusy = useRef(false)

  const evaluateTool = async (answeredQuestions: AnsweredQuestion[]) => {
    if (!animal) {
      Sentry.captureException(new Error('useToolEvaluation: Animal not found'), { extra: { animalId, tool } })
      return
    }
    if (isBusy.current) return
    isBusy.current = true
    setEvaluation(undefined)
    setUnevaluated(undefined)
    try {
      const evaluated = await evaluate({ animalId: animal.id, answeredQuestions, tool }).unwrap()
      if (!hasResultCards(tool, evaluated.result)) throw new Error('Unknown result')
      setEvaluation(evaluated)
    } catch (error) {
      Sentry.captureException(new Error('useToolEvaluation: Failed to evaluate health tool'), {
        extra: { animalId, error, tool },
      })
      setUnevaluated(answeredQuestions)
    }
    isBusy.current = false
  }

  return {
    isEvaluationLoading,
    evaluation,
    evaluateTool,
    /** Sends the same answers again, after a failure. */
    retry: unevaluated && (() => void evaluateTool(unevaluated)),
  }
}
