export const BOOKING_CONFIG = {
  /** From today on. */
  AMOUNT_OF_CALENDAR_DATES: 10,
}
