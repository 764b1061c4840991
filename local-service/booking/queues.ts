/*
 * Lets a signed-in owner put a pending appointment in the queue, read its place or the expected
 * wait, and leave again. Each handler finds the appointment through the owner, and the two that
 * change it check its status first.
 */
import { Hono } from 'hono'
import { findAppointmentOf } from '../appointments/appointments'
import { newQueueStatus } from '../appointments/queue-status'
import { showAppointment } from '../appointments/show-appointment'
import { pathNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { notFound, Refusal } from '../refusal'
import { findService } from '../services/records'

export const queueRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .post('/:id', context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    if (appointment.status !== 'pending')
      throw new Refusal(409, 'APPOINTMENT_ALREADY_CONFIRMED', 'This appointment is already confirmed.')
    // A service that cannot be found counts as one without a queue.
    if (!findService(appointment.serviceId)?.isQueueable)
      throw new Refusal(409, 'SERVICE_HAS_NO_QUEUE', 'A time must be booked for this service.')
    // The place is worked out before the assignment, so newQueueStatus still gets a pending
    // appointment.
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
    // Checked first, as the next check would answer a cancelled appointment with not found.
    if (appointment.status === 'cancelled')
      throw new Refusal(409, 'APPOINTMENT_IS_CANCELLED', 'This appointment is already cancelled.')
    if (appointment.status !== 'queued') throw notFound('place in the queue')
    // Leaving cancels the appointment itself. It does not become pending again, so it cannot
    // rejoin.
    Object.assign(appointment, { status: 'cancelled', queueStatus: null })
    return context.json({ data: null })
  })
