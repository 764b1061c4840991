import type { Appointment } from '~/packages/constants'

/** A booked consultation whose time has not come and that nobody has ended. */
export const isStillAhead = ({ booking, endedAt }: Appointment, now = new Date()) =>
  !!booking && now < new Date(booking.dateTime) && endedAt === null
