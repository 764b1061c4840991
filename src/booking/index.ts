export { BookingDialogs, BookingRoutes } from './booking-routes'
export { bookingMiddlewares, bookingReducers } from './booking-store'
export { followUpBookingReducers } from './follow-up-booking-slice'
export { useLazyGetNextAvailableSlotQuery } from './next-slot-api'
