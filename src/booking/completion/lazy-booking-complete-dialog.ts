import { fetchedLater } from '~/packages/ui-kit/atoms'

/** For other features: it is fetched when it is first drawn. */
export const BookingCompleteDialog = fetchedLater(
  async () => (await import('./booking-complete-dialog')).BookingCompleteDialog,
  null,
)
