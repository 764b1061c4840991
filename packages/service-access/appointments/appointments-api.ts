import type { Appointment, Journal, QueueStatus } from '~/packages/constants'
import { changesPets } from '../animals/changes-pets'
import { readList, readRecord } from '../api/answer'
import { appointmentListApi } from './appointment-list-api'
import { onQueryMarkJournalAsRead, onQueryPutAppointmentCancel } from './list-updates'

interface NewAppointment {
  serviceId: number
  animalId: number
  device: string
  funnel: string
  version: string
  /** The case that the appointment follows up. */
  caseId?: number
}

/** A booking that has begun may still be the next one. */
const SLOT_DURATION_MS = 45 * 60_000

export const appointmentsApi = appointmentListApi.injectEndpoints({
  endpoints: build => ({
    createAppointment: build.mutation<Appointment, NewAppointment>({
      query: params => ({ url: 'api/v2/appointments', method: 'POST', params }),
      transformResponse: readRecord<Appointment>,
      extraOptions: { onlyCreates: true, mayBeRepeated: true }, // each look at a service's page makes one, too
    }),
    getAppointmentDetails: build.query<Appointment, number>({
      query: id => ({ url: `api/v2/appointments/${id}`, method: 'GET' }),
      transformResponse: readRecord<Appointment>,
      providesTags: appointment => [appointment ? { type: 'Appointment', id: appointment.id } : 'Appointment'],
      keepUnusedDataFor: 0,
    }),
    putAppointmentCancel: build.mutation<unknown, { appointmentId: number; reason: string }>({
      query: ({ appointmentId, reason }) => ({
        url: `api/v2/appointments/${appointmentId}/cancel`,
        method: 'PUT',
        body: { reason },
      }),
      extraOptions: { mayBeRepeated: true },
      invalidatesTags: ['Cases'],
      onQueryStarted: ({ appointmentId }, api) => onQueryPutAppointmentCancel(appointmentId, api),
    }),
    getJournal: build.query<Journal, number>({
      query: id => ({ url: `api/v2/journals/${id}`, method: 'GET' }),
      transformResponse: readRecord<Journal>,
      providesTags: journal => [journal ? { type: 'Journal', id: journal.id } : 'Journal'],
      keepUnusedDataFor: 0,
    }),
    downloadJournal: build.query<Blob, number>({
      query: id => ({
        url: `api/v2/journals/${id}/download`,
        method: 'GET',
        responseHandler: answer => answer.blob(),
      }),
      keepUnusedDataFor: 0,
    }),
    putMarkJournalAsRead: build.mutation<unknown, number>({
      query: id => ({ url: `api/v2/journals/${id}/read`, method: 'PUT' }),
      invalidatesTags: (_answer, _error, id) => [{ type: 'Journal', id }],
      onQueryStarted: onQueryMarkJournalAsRead,
    }),
    leaveQueue: build.mutation<unknown, number>({
      query: id => ({ url: `api/v2/queues/appointments/${id}`, method: 'DELETE' }),
      extraOptions: { mayBeRepeated: true },
      invalidatesTags: (_answer, _error, id) => [{ type: 'Appointment', id }, 'Cases'],
      onQueryStarted: onQueryPutAppointmentCancel,
    }),
    confirmVetNurseQueue: build.mutation<unknown, { appointmentId: number }>({
      query: params => ({ url: `api/v2/queues/appointments/${params.appointmentId}`, method: 'POST', params }),
      transformResponse: (answer: { data?: unknown } | null) => answer?.data,
      extraOptions: { mayBeRepeated: true },
      invalidatesTags: ['Cases'],
      ...changesPets,
    }),
    getQueueTime: build.query<QueueStatus, { appointmentId: number }>({
      query: ({ appointmentId }) => ({ url: `api/v2/queues/appointments/${appointmentId}/status`, method: 'GET' }),
      transformResponse: readRecord<QueueStatus>,
    }),
    getUpcomingAppointment: build.query<Appointment | null, { includeSlotDuration?: boolean } | void>({
      query: options => {
        const from = Date.now() - (options?.includeSlotDuration ? SLOT_DURATION_MS : 0)
        const params = { fromDateTime: new Date(from).toISOString(), orderDirection: 'asc' }
        return { url: 'api/v2/appointments', method: 'GET', params }
      },
      transformResponse: (answer: unknown) => readList<Appointment>(answer)[0] ?? null,
      keepUnusedDataFor: 0,
    }),
  }),
})

export const {
  useConfirmVetNurseQueueMutation,
  useCreateAppointmentMutation,
  useGetAppointmentDetailsQuery,
  useGetJournalQuery,
  useGetQueueTimeQuery,
  useGetUpcomingAppointmentQuery,
  useLazyDownloadJournalQuery,
  useLazyGetAppointmentDetailsQuery,
  useLazyGetUpcomingAppointmentQuery,
  useLeaveQueueMutation,
  usePutAppointmentCancelMutation,
  usePutMarkJournalAsReadMutation,
} = appointmentsApi

export { useGetAppointmentDetailsQuery as useGetAppointmentDetailsState }
