import { changesPets, quilmarApi } from '~/packages/service-access'
import { getConfirmBookingUrl } from './booking-urls'

interface Confirmation {
  appointmentId: number
  /** `freeConfirmationStatus` of the appointment, as it came. */
  status?: string | null
  /** Only when a code was tried. */
  promoCodeIdentifier?: string
}

/** Books the time that is held, when nothing is to be paid. Failures are handed on whole, with their status. */
export const bookingConfirmationApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    confirmBooking: build.mutation<unknown, Confirmation>({
      query: params => ({ url: getConfirmBookingUrl(params.appointmentId), method: 'POST', params }),
      transformResponse: (answer: { data?: unknown } | null) => answer?.data ?? null,
      extraOptions: { mayBeRepeated: true },
      invalidatesTags: ['Cases'],
      ...changesPets,
    }),
  }),
})

export const { useConfirmBookingMutation } = bookingConfirmationApi

export const bookingConfirmationIsFulfilled = bookingConfirmationApi.endpoints.confirmBooking.matchFulfilled
