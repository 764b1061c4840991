/** Whole seconds until a booked slot is over; negative afterwards. */
export const calculateRemainingSeconds = (bookingTime: string, slotDurationMinutes: number) =>
  Math.trunc((Date.parse(bookingTime) + slotDurationMinutes * 60_000 - Date.now()) / 1000)
