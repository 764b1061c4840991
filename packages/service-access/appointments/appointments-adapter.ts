import { createEntityAdapter, type EntityState } from '@reduxjs/toolkit'
import type { Appointment } from '~/packages/constants'

/** All pages of the owner's appointments that were loaded, as one list. */
export type AppointmentListCache = EntityState<Appointment, number> & { meta: { cursor?: string | null } }

const timeOf = ({ booking }: Appointment) => (booking ? Date.parse(booking.dateTime) : Infinity)

/** Those without a booked time come first, then the latest; at equal times the newest. */
export const compareAppointments = (a: Appointment, b: Appointment) => {
  const [timeA, timeB] = [timeOf(a), timeOf(b)]
  return timeA === timeB ? b.id - a.id : timeB - timeA
}

export const appointmentsAdapter = createEntityAdapter<Appointment>({ sortComparer: compareAppointments })

export const { selectAll, selectById } = appointmentsAdapter.getSelectors<AppointmentListCache>(list => list)
