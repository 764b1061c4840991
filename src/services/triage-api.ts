import { quilmarApi } from '~/packages/service-access'
import type { JourneyResponse, TriageAnswer, TriageNode } from './triage-node'

/** The step that an answer holds. Without one it throws: else the owner would wait for a screen that never comes. */
const readNode = (answer: { node?: TriageNode } | null) => {
  if (!answer?.node) throw new Error('The answer holds no step of the journey')
  return answer.node
}

/** The service leads the journey: each answer brings the next step. */
export const triageJourneyApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    startTriage: build.mutation<TriageNode, { appointmentId: number }>({
      query: ({ appointmentId }) => ({
        url: 'api/v2/triage/start',
        method: 'POST',
        body: { appointment_id: appointmentId },
      }),
      transformResponse: readNode,
      extraOptions: { mayBeRepeated: true },
    }),
    resumeTriage: build.mutation<TriageNode, { appointmentId: number }>({
      query: ({ appointmentId }) => ({
        url: 'api/v2/triage/start',
        method: 'POST',
        body: { appointment_id: appointmentId, resume: true },
      }),
      transformResponse: readNode,
      extraOptions: { mayBeRepeated: true },
    }),
    submitAnswer: build.mutation<TriageNode, TriageAnswer>({
      query: ({ appointmentId, questionReference, answers }) => ({
        url: 'api/v2/triage/next',
        method: 'POST',
        body: { appointment_id: appointmentId, questionReference, answers },
      }),
      transformResponse: readNode,
    }),
    goBack: build.mutation<TriageNode, { appointmentId: number }>({
      query: ({ appointmentId }) => ({
        url: 'api/v2/triage/back',
        method: 'POST',
        body: { appointment_id: appointmentId },
      }),
      transformResponse: readNode,
    }),
    updateAppointmentServiceId: build.mutation<unknown, { appointmentId: number; serviceId: number }>({
      query: ({ appointmentId, serviceId }) => ({
        url: `api/v2/appointments/${appointmentId}`,
        method: 'PUT',
        body: { serviceId },
      }),
    }),
    journey: build.query<JourneyResponse, { appointmentId: number }>({
      query: ({ appointmentId }) => ({ url: `api/v2/triage/appointment/${appointmentId}/journey`, method: 'GET' }),
      transformResponse: (answer: { payload?: JourneyResponse | null } | null) => answer?.payload ?? {},
      extraOptions: { mayBeRepeated: true },
    }),
    journeyById: build.query<{ appointment_id: number; payload: JourneyResponse }, { journeyId: number }>({
      query: ({ journeyId }) => ({ url: `api/v2/triage/journey/${journeyId}`, method: 'GET' }),
    }),
    checkTriageJourney: build.query<boolean, { appointmentId: number }>({
      query: ({ appointmentId }) => ({ url: `api/v2/triage/${appointmentId}/exists`, method: 'GET' }),
      transformResponse: (answer: { triageVersion?: unknown } | null) => !!answer?.triageVersion,
    }),
  }),
})

export const {
  useStartTriageMutation: useStartTriageJourneyMutation,
  useResumeTriageMutation: useResumeTriageJourneyMutation,
  useSubmitAnswerMutation: useSubmitTriageJourneyAnswerMutation,
  useGoBackMutation: useGoBackJourneyMutation,
  useUpdateAppointmentServiceIdMutation,
  useLazyJourneyQuery,
  useJourneyByIdQuery,
  useLazyCheckTriageJourneyQuery,
} = triageJourneyApi
