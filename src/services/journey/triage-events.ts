import { handleEventTracker, trackingEvent } from '~/packages/analytics'
import type { TriageNode, TriageRecommendationResponse } from '../triage-node'

export const triageQuestionShownEvent = ({ key, reference }: Pick<TriageNode, 'key' | 'reference'>) =>
  handleEventTracker('triage_question_shown', { question: key, question_reference: reference })

export const triageRecommendationShownEvent = ({ key, reference, recommendation }: TriageRecommendationResponse) =>
  handleEventTracker('triage_rec_shown', {
    rec_header: key,
    rec_service_id: recommendation?.serviceId,
    rec_reference: reference,
  })

export const triageQuestionAnsweredEvent = (answers: string | (string | number)[]) =>
  handleEventTracker('triage_question_answered', { answers })

export const triageRecommendationContinueClickEvent = () => trackingEvent('triage_rec_continue_click')
