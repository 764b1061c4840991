import { quilmarApi, readList } from '~/packages/service-access'
import type { AssistanceKey, CheckinRecord, SymptomKey } from './checkin-record'

interface CaseRating {
  caseId: number
  /** From 1 to 5. */
  rating?: number
  comment?: string
}

export const checkinFlowApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    /** With the flag also those that are due later. */
    getCheckIns: build.query<CheckinRecord[], boolean>({
      query: ignoreTimeConstraint => ({
        url: '/api/v2/animal-cases/check-ins',
        params: { ignoreTimeConstraint: ignoreTimeConstraint ? 1 : 0 },
      }),
      transformResponse: readList<CheckinRecord>,
    }),
    checkIn: build.mutation<
      unknown,
      { appointmentId: number; checkinId: number; body: { symptoms: SymptomKey; assistance?: AssistanceKey } }
    >({
      query: ({ appointmentId, checkinId, body }) => ({
        url: `/api/v2/appointments/${appointmentId}/check-ins/${checkinId}`,
        method: 'PUT',
        body,
      }),
      invalidatesTags: (_answer, error) => (error ? [] : [{ type: 'Cases', id: 'ACTIVE' }]), // Home asked for it too
    }),
    rateCase: build.mutation<unknown, CaseRating>({
      query: ({ caseId, ...body }) => ({ url: `/api/v2/animal-cases/${caseId}/csat`, method: 'POST', body }),
    }),
    submitCaseFeedback: build.mutation<unknown, CaseRating>({
      query: ({ caseId, ...body }) => ({ url: `/api/v2/animal-cases/${caseId}/csat`, method: 'PUT', body }),
    }),
  }),
})

export const { useCheckInMutation, useLazyGetCheckInsQuery, useRateCaseMutation, useSubmitCaseFeedbackMutation } =
  checkinFlowApi
