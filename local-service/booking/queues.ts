import { Hono } from 'hono'
import { findAppointmentOf } from '../cases/appointments'
import { showAppointment } from '../cases/show-appointment'
import { pathNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import type { Appointment, QueueStatus } from '../records'
import { notFound, Refusal } from '../refusal'
import { showService } from '../services/services'

/** Where somebody stands who joins now. */
export const newQueueStatus = ({ serviceId, durationMinutes }: Pick<Appointment, 'serviceId' | 'durationMinutes'>) => {
  const isAnsweredInWriting = showService(serviceId, '')?.channel === 'form'
  const status: QueueStatus = {
    unit: isAnsweredInWriting ? 'business_days' : 'minutes',
    estimatedWaitingTime: isAnsweredInWriting ? 2 : 20,
    estimatedWaitingTimeRange: isAnsweredInWriting ? { min: 1, max: 2 } : { min: 15, max: 25 },
    placementInQueue: 3,
    slotDuration: durationMinutes,
  }
  return status
}

export const queueRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .post('/:id', context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    if (appointment.status !== 'pending')
      throw new Refusal(409, 'APPOINTMENT_ALREADY_CONFIRMED', 'This appointment is already confirmed.')
    Object.assign(appointment, { status: 'queued', queueStatus: newQueueStatus(appointment) })
    return context.json({ data: showAppointment(appointment, context) })
  })
  .get('/:id/status', context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    // Before joining, the owner reads here how long it would take.
    return context.json({ data: appointment.queueStatus ?? newQueueStatus(appointment) })
  })
  .delete('/:id', context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    if (appointment.status !== 'queued') throw notFound('place in the queue')
    appointment.status = 'cancelled'
    return context.json({ data: null })
  })
