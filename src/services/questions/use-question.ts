import { useRoute } from '@react-navigation/native'
import { useSelector } from 'react-redux'
import type { QuestionScreenName } from '../journey/question-screens'
import { useTriageJourney } from '../journey/use-triage-journey'
import type { TriageAnswer } from '../triage-node'
import { getAppointment } from '../triage-slice'

/** The question of the open screen, and the way to answer it. */
export const useQuestion = <Name extends QuestionScreenName>() => {
  const question = useRoute().params as ReactNavigation.RootParamList[Name]
  const { id: appointmentId } = useSelector(getAppointment)
  const { submitAnswer, isLoading, hasFailed } = useTriageJourney()

  /** @param eventKeys what the event tells of the answer */
  const answer = (answers: TriageAnswer['answers'], eventKeys: string | (string | number)[]) => {
    void submitAnswer({ answer: { appointmentId, questionReference: question.reference, answers }, eventKeys })
  }

  return { question, appointmentId, answer, isLoading, hasFailed }
}
