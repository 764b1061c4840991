/*
 * Holds a free time for an appointment and turns that hold into a booking when nothing has to be
 * paid. An owner reserves a time, can ask when the hold ends or give it up, and then confirms.
 * Reserving and confirming both need a pending appointment, and confirming also needs the hold.
 */
import { Hono } from 'hono'
import { findAppointmentOf } from '../appointments/appointments'
import type { Appointment } from '../appointments/records'
import { showAppointment } from '../appointments/show-appointment'
import { oneOf, pathNumber, readFields, text, wholeNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { Refusal } from '../refusal'
import { costOf } from '../services/cost-of'
import { findFreeTime, minutesOfTime } from './free-times'
import { bookHeldTime, endHolds, findHold, hold } from './holds'

/**
 * A queued or cancelled appointment gets the same 409 as a booked one, since nothing but pending
 * passes.
 */
export const refuseUnlessPending = ({ status }: Appointment) => {
  if (status !== 'pending')
    throw new Refusal(409, 'APPOINTMENT_ALREADY_CONFIRMED', 'This appointment is already confirmed.')
}

export const reservationRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .post('/:id/reservation', async context => {
    const owner = context.get('owner')
    const appointment = findAppointmentOf(owner, pathNumber(context, 'id'))
    // This is the id of a free time from the list of slots, not of a stored reservation.
    const { reservationId } = readFields(context.req.query(), { reservationId: wholeNumber() }, ['reservationId'])
    refuseUnlessPending(appointment)
    const time = await findFreeTime(reservationId, owner, context)
    if (!time) throw new Refusal(409, 'SLOT_NOT_AVAILABLE', 'Somebody else has just booked this time.')
    // No await may come between the lookup's answer and this call, or another request could take
    // the time in between.
    hold(appointment, time)
    return context.json({ data: { id: reservationId, slot: { length: minutesOfTime } } }, 201)
  })
  .get('/:id/reservation', context => {
    // The result is used unchecked, so findHold itself has to throw when there is no hold.
    const { until } = findHold(findAppointmentOf(context.get('owner'), pathNumber(context, 'id')))
    return context.json({ data: { expiresAt: new Date(until).toISOString() } })
  })
  .delete('/:id/reservation', context => {
    const { id } = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    endHolds(({ appointmentId }) => appointmentId === id)
    return context.json({ data: null })
  })
  // Books what costs nothing; everything else is booked by its payment.
  .post('/:id/confirm', context => {
    const owner = context.get('owner')
    const appointment = findAppointmentOf(owner, pathNumber(context, 'id'))
    // The status has to be sent, but its value decides nothing: costOf works out below what is
    // owed.
    const readers = { status: oneOf(['confirmed', 'promo_code']), promoCodeIdentifier: text(50) }
    const { promoCodeIdentifier } = readFields(context.req.query(), readers, ['status'])
    refuseUnlessPending(appointment)
    // A promo code that brings the amount to 0 lets the booking through. This comes before the
    // hold is used, so an unpaid attempt leaves it standing.
    if (costOf(context, appointment, promoCodeIdentifier).amount > 0)
      throw new Refusal(402, 'PAYMENT_REQUIRED', 'This consultation has to be paid first.')
    bookHeldTime(appointment)
    return context.json({ data: showAppointment(appointment, context) })
  })
