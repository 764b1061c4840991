import { createListenerMiddleware } from '@reduxjs/toolkit'
import { bookingConfirmationIsFulfilled } from './booking-confirmation-api'
import { refreshAppointments } from './refresh-appointments'

/** Whoever has booked finds the appointment in the lists. */
export const bookingConfirmedListener = createListenerMiddleware()
bookingConfirmedListener.startListening({
  matcher: bookingConfirmationIsFulfilled,
  effect: async (_action, store) => void (await refreshAppointments(store)),
})
