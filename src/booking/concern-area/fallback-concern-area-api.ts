import { quilmarApi } from '~/packages/service-access'
import type { FallbackConcernArea } from '../booking-slice'

interface FallbackConcernAreaQuestion {
  key: string
  text: string
  answers: FallbackConcernArea[]
}

export const FallbackConcernAreaApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getQuestions: build.query<{ questions: FallbackConcernAreaQuestion[] }, void>({
      query: () => ({ url: '/api/v2/appointments/triage/questions', method: 'GET' }),
    }),
    updateAnswer: build.mutation<unknown, { appointmentId: number; answer_key: string; question_key: string }>({
      query: params => ({
        url: `/api/v2/appointments/triage/${params.appointmentId}/answer`,
        method: 'PUT',
        params,
      }),
    }),
  }),
})

export const { useGetQuestionsQuery, useUpdateAnswerMutation } = FallbackConcernAreaApi
