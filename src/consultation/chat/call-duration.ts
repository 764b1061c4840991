/** Whole seconds since the booked time; none before it. */
export const secondsSinceBooking = (bookingTime: string | undefined, now: number) =>
  Math.max(0, Math.trunc((now - Date.parse(bookingTime ?? '')) / 1000) || 0)
