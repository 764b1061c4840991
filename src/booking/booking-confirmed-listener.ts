import { createListenerMiddleware, type UnknownAction } from '@reduxjs/toolkit'
import { animalsApi, quilmarApi } from '~/packages/service-access'
import { bookingConfirmationIsFulfilled } from './booking-confirmation-api'
import { bookingFound, bookingPaid, getBookedAppointmentId, type StateWithBooking } from './booking-slice'
import { checkoutApi } from './payment/checkout-api'
import { refreshAppointments } from './refresh-appointments'

const TURN_MS = 3000
const LONGEST_WAIT_MS = 5 * 60_000

/** Without an answer to the request itself nothing else has the pets and the cases load anew. */
const loadAnew = ({ dispatch }: { dispatch: (action: UnknownAction) => unknown }) => {
  dispatch(animalsApi.util.invalidateTags(['Animals']))
  dispatch(quilmarApi.util.invalidateTags(['Cases']))
}

/** Whoever has booked finds the appointment in the lists. */
export const bookingConfirmedListener = createListenerMiddleware()
bookingConfirmedListener.startListening({
  matcher: bookingConfirmationIsFulfilled,
  effect: async (_action, store) => void (await refreshAppointments(store)),
})
bookingConfirmedListener.startListening({
  actionCreator: bookingFound,
  effect: (_action, store) => loadAnew(store),
})
// The service may book later than the provider's page says: until Home shows it, it could be booked and paid once more.
bookingConfirmedListener.startListening({
  actionCreator: bookingPaid,
  effect: async ({ payload: appointmentId }, store) => {
    const { watchBooking } = checkoutApi.endpoints
    const isSignedIn = () => getBookedAppointmentId(store.getState() as StateWithBooking) !== undefined
    for (let waitedMs = 0; waitedMs < LONGEST_WAIT_MS && isSignedIn(); waitedMs += TURN_MS) {
      const asked = watchBooking.initiate({ appointmentId }, { forceRefetch: true, subscribe: false })
      const { data: isListed, isError } = await store.dispatch(asked)
      if (isListed) return loadAnew(store)
      if (isError) return
      await store.delay(TURN_MS)
    }
  },
})
