import type { Appointment } from '~/packages/constants'
import { readList } from '../api/answer'
import { quilmarApi } from '../api/quilmar-api'
import { appointmentsAdapter, type AppointmentListCache } from './appointments-adapter'

const withoutFormattedDate = (appointment: Appointment): Appointment =>
  appointment.booking ? { ...appointment, booking: { ...appointment.booking, formattedDate: undefined } } : appointment

const readPage = (answer: { cursor?: string | null }): AppointmentListCache =>
  appointmentsAdapter.setAll(
    appointmentsAdapter.getInitialState({ meta: { cursor: answer.cursor } }),
    readList<Appointment>(answer).map(withoutFormattedDate),
  )

/** The owner's appointments, page by page in one list. */
export const appointmentListApi = quilmarApi
  .enhanceEndpoints({ addTagTypes: ['Appointment', 'Journal'] })
  .injectEndpoints({
    endpoints: build => ({
      getAppointments: build.query<AppointmentListCache, { cursor?: string | null; perPage: number }>({
        query: params => ({ url: 'api/v2/appointments', method: 'GET', params }),
        transformResponse: readPage,
        // All pages stand in one list.
        serializeQueryArgs: ({ endpointName }) => endpointName,
        forceRefetch: ({ currentArg, previousArg }) => currentArg?.cursor !== previousArg?.cursor,
        merge: (list, page) => {
          appointmentsAdapter.upsertMany(list, page.entities)
          list.meta = page.meta
        },
        providesTags: list => [
          { type: 'Appointment', id: 'PARTIAL-LIST' },
          ...(list?.ids ?? []).map(id => ({ type: 'Appointment' as const, id })),
        ],
        keepUnusedDataFor: 0,
      }),
    }),
  })

export const { useGetAppointmentsQuery } = appointmentListApi
export { useGetAppointmentsQuery as useGetAppointmentsState }
