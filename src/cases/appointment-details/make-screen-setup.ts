import type { Appointment } from '~/packages/constants'
import { featureConfigurations } from '~/packages/theme'

export type AppointmentScreenSetup =
  | { type: 'booked'; appointment: Appointment; booking: NonNullable<Appointment['booking']> }
  | { type: 'queued' | 'tickSubmission'; appointment: Appointment; booking?: null }
  | { type: 'unknown'; appointment?: Appointment; booking?: null }

/** A booked consultation, a place in the vet team's queue, or a prescription that was asked for. */
export const makeScreenSetup = (appointment?: Appointment): AppointmentScreenSetup => {
  if (!appointment) return { type: 'unknown' }
  const { booking, service, isQueuedAppointment } = appointment
  if (booking) return { type: 'booked', appointment, booking }
  if (service?.key === 'form_based_tick_prescription') return { type: 'tickSubmission', appointment, booking }
  if (isQueuedAppointment && featureConfigurations.appointments.queueEnabled)
    return { type: 'queued', appointment, booking }
  return { type: 'unknown', appointment, booking }
}
