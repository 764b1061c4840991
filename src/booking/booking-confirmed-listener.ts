import { createListenerMiddleware } from '@reduxjs/toolkit'
import { animalsApi, quilmarApi } from '~/packages/service-access'
import { bookingConfirmationIsFulfilled } from './booking-confirmation-api'
import { bookingFound } from './booking-slice'
import { refreshAppointments } from './refresh-appointments'

/** Whoever has booked finds the appointment in the lists. */
export const bookingConfirmedListener = createListenerMiddleware()
bookingConfirmedListener.startListening({
  matcher: bookingConfirmationIsFulfilled,
  effect: async (_action, store) => void (await refreshAppointments(store)),
})
// Without an answer to the request itself nothing else has the pets and the cases load anew.
bookingConfirmedListener.startListening({
  actionCreator: bookingFound,
  effect: (_action, { dispatch }) => {
    dispatch(animalsApi.util.invalidateTags(['Animals']))
    dispatch(quilmarApi.util.invalidateTags(['Cases']))
  },
})
