import { useDispatch } from 'react-redux'
import { Sentry } from '~/packages/monitoring'
import { useGlobalDialog, useIsHere, useIsOpen } from '~/packages/navigation'
import { useSubmitTriageJourneyAnswerMutation } from '../triage-api'
import type { TriageAnswer } from '../triage-node'
import { textTyped } from '../triage-slice'
import { isNetworkError, isTriageSubmitError } from './node-errors'
import { triageQuestionAnsweredEvent } from './triage-events'
import { useNavigateJourney } from './use-navigate-journey'
import { useRollback } from './use-rollback'

interface Submission {
  answer: TriageAnswer
  /** What the event tells of the answer. */
  eventKeys: string | (string | number)[]
}

export const useSubmitJourneyAnswer = () => {
  const isOpen = useIsOpen()
  const isHere = useIsHere()
  const dispatch = useDispatch()
  const { showRequestFailure } = useGlobalDialog()
  const { handleSubmitRollback, handleNetworkErrorRollback, isUpdateAppointmentLoading } = useRollback()
  const { navigateJourney } = useNavigateJourney()
  const [sendAnswer, { isLoading, isError }] = useSubmitTriageJourneyAnswerMutation()

  const submitAnswer = async ({ answer, eventKeys }: Submission) => {
    triageQuestionAnsweredEvent(eventKeys)
    const { data: node, error } = await sendAnswer(answer)
    if (node) dispatch(textTyped({ reference: answer.questionReference, text: '' })) // the service has it now
    if (!isOpen()) return
    if (node) navigateJourney({ node, isStart: false })
    else if (isNetworkError(error)) {
      if (isHere()) handleNetworkErrorRollback()
    } else if (isTriageSubmitError(error)) {
      Sentry.captureException(error, { extra: { place: 'useSubmitJourneyAnswer' } })
      await handleSubmitRollback()
    } else showRequestFailure(error)
  }

  return {
    submitAnswer,
    isSubmitAnswerLoading: isLoading || isUpdateAppointmentLoading,
    isSubmitAnswerError: isError,
  }
}
