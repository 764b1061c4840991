import { quilmarApi, readRecord } from '~/packages/service-access'
import { getReserveSlotUrl } from './booking-urls'

/** A time that the service holds for an appointment, for some minutes. */
export interface SlotReservation {
  slot: { length: number }
}

/**
 * Failures are handed on whole: only their status tells a time that is gone from a connection that is.
 */
export const slotReservationApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    createReservation: build.mutation<SlotReservation, { appointmentId: number; reservationId: string }>({
      query: params => ({ url: getReserveSlotUrl(params.appointmentId), method: 'POST', params }),
      transformResponse: readRecord<SlotReservation>,
    }),
    cancelReservation: build.mutation<unknown, { appointmentId: number }>({
      query: ({ appointmentId }) => ({ url: getReserveSlotUrl(appointmentId), method: 'DELETE' }),
    }),
    validateReservation: build.query<unknown, { appointmentId: number }>({
      query: params => ({ url: getReserveSlotUrl(params.appointmentId), method: 'GET', params }),
      keepUnusedDataFor: 0,
    }),
  }),
})

export const { useCreateReservationMutation, useCancelReservationMutation, useLazyValidateReservationQuery } =
  slotReservationApi
