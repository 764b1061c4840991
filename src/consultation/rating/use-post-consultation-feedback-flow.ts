/*
 * Sends the stars, the reasons and the comment as separate PUT requests to the same address and
 * tracks each step. The appointment and its details come from the current route's params, which
 * are passed on from page to page. Stars and reasons move the owner on first and swallow failures,
 * whereas the comment waits for the service and lets its caller see the failure.
 */
import { useNavigation, useRoute, type NavigationProp } from '@react-navigation/native'
import { appId, handleEventTracker } from '~/packages/analytics'
import { getHttpClient, useCountry, userToken } from '~/packages/service-access'
import type { PostConsultationFeedbackParams } from './feedback-params'

/**
 * One request carries one of these, never a mixture.
 */
type Step = { rate: number } | { ratingReasons: Record<string, 0 | 1> } | { comment: string }

const track = (event: string, params: PostConsultationFeedbackParams) =>
  handleEventTracker(event, {
    appointment_id: String(params.appointmentId),
    pet_type: params.petType,
    service_type: params.serviceType,
    insurance_partner: params.insurancePartner,
    csat_score: params.csatScore,
  })

/** What the owner says about a consultation goes to the service step by step. */
export const usePostConsultationFeedbackFlow = () => {
  const params = useRoute().params as PostConsultationFeedbackParams
  const { navigate } = useNavigation<NavigationProp<ReactNavigation.SheetParamList>>()
  const { selectedCountryId: countryId } = useCountry()

  /** Ends when the request is on its way. */
  const start = async (step: Step) => {
    const token = await userToken.get()
    // The promise is wrapped in an object, since an async function that returned it bare would
    // wait for it. So callers can wait for the start alone, and a missing sign-in reaches them
    // just as a failed request does.
    if (!token) return { answer: Promise.reject(new Error('Nobody is signed in')) }
    const answer = getHttpClient(countryId)
      .setAuthHeader(token)
      .setHeader('funnel', appId)
      .makeRequest({ method: 'PUT', url: `api/v2/appointments/${Number(params.appointmentId)}/rating`, data: step })
    return { answer }
  }

  /** The owner goes on whatever becomes of it. */
  const startQuietly = async (step: Step) => {
    const { answer } = await start(step)
    // Without this a failed request would end as an unhandled rejection.
    answer.catch(() => {})
  }

  return {
    selectRatingHandler: async (csatScore: number) => {
      const rated = { ...params, csatScore }
      // The route's params don't hold the new score yet, so the next page gets the copy that does.
      navigate('PostConsultationFeedbackReason', rated)
      track('consultation_rating_submit', rated)
      // A score of 0 is tracked and leads on, but isn't sent.
      if (csatScore > 0) await startQuietly({ rate: csatScore })
    },
    skipReasonScreen: () => navigate('PostConsultationThankYou', params),
    saveRatingReasonFeedback: (selection: Record<string, boolean>) => {
      navigate('PostConsultationThankYou', params)
      track('consultation_reasons_submit', params)
      // { vet: false, advice: true } becomes { vet: 0, advice: 1 }. Untouched reasons have no
      // entry and aren't sent.
      const ratingReasons = Object.fromEntries(
        Object.entries(selection).map(([reason, holds]) => [reason, holds ? 1 : 0] as const),
      )
      void startQuietly({ ratingReasons })
    },
    /** Rejects when the service hasn't taken the comment. */
    sendAdditionalFeedback: async (comment: string) => {
      // The first wait ends when the request has started, the second when the service has
      // answered. Only then is the comment tracked, unlike the other steps.
      const { answer } = await start({ comment })
      await answer
      track('consultation_comments_submit', params)
    },
  }
}
