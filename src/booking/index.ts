export { useLazyGetNextAvailableSlotQuery } from '~/packages/service-access'
export { bookingApi, useUpdateAppointmentMutation } from './booking-api'
export { bookingConfirmationIsFulfilled } from './booking-confirmation-api'
export { BookingDialogs, BookingRoutes, FollowUpBookingDialog } from './booking-routes'
export { bookingMiddlewares, bookingReducers } from './booking-store'
export { BookingCompleteDialog } from './completion/lazy-booking-complete-dialog'
export {
  FallbackConcernAreaApi,
  useGetQuestionsQuery,
  useUpdateAnswerMutation,
} from './concern-area/fallback-concern-area-api'
export { useFallbackConcernAreaQuestion } from './concern-area/use-fallback-concern-area-question'
export { buildCostItems, formatCurrency } from './costs/cost-items'
export {
  getAppliedPromoCodeFromApi,
  getDataSourceForCostItems,
  getDiscardedDiscountError,
  getEffectivePriceData,
} from './costs/effective-price'
export { useBookingCostsBreakdown } from './costs/use-booking-costs-breakdown'
export { useLazyPrepareFollowUpBookingQuery } from './follow-up/follow-up-booking-api'
export {
  followUpBookingReducers,
  selectState,
  setAnyVetAvailableTime,
  setSameVetAvailableTime,
} from './follow-up/follow-up-booking-slice'
export { useFollowUpBooking } from './follow-up/use-follow-up-booking'
export { useValidateAnimalsQueue } from './queue/use-validate-animals-queue'
export { SHIMMER_PLACEHOLDER_BASE_STYLE } from './select-slot/shimmer-placeholder-style'
export { slotReservationApi, useLazyValidateReservationQuery } from './slot-reservation-api'
export { useSlotReservation } from './use-slot-reservation'
export { useNavigateBooking } from './use-navigate-booking'
