import { Hono } from 'hono'
import { findAnimalOf } from '../animals/animals'
import { oneOf, pathNumber, readBody, readFields, text, wholeNumber } from '../fields'
import { signedIn, type SignedIn, type Owner } from '../owners'
import { notFound, Refusal } from '../refusal'
import { findService } from '../services/records'
import { nextId } from '../tables'
import { appointments, isAhead, type Appointment } from './records'
import { showAppointment } from './show-appointment'

export const addAppointment = (
  owner: Owner,
  appointment: Partial<Appointment> & Pick<Appointment, 'animalId' | 'serviceId'>,
) => {
  const added: Appointment = {
    id: nextId(),
    ownerId: owner.user.id,
    createdAt: new Date().toISOString(),
    caseId: nextId(),
    status: 'pending',
    description: '',
    weightInGrams: null,
    booking: null,
    queueStatus: null,
    durationMinutes: 15,
    endedAt: null,
    events: [],
    journal: null,
    ...appointment,
  }
  appointments.push(added)
  return added
}

export const findAppointmentOf = ({ user }: Owner, appointmentId: number) => {
  const appointment = appointments.find(({ id, ownerId }) => id === appointmentId && ownerId === user.id)
  if (!appointment) throw notFound('appointment')
  return appointment
}

/** Those without a booked time first, then the latest time; among equals the newest. */
const inListOrder = (one: Appointment, other: Appointment) => {
  const timeOf = ({ booking }: Appointment) => (booking ? Date.parse(booking.dateTime) : Infinity)
  const [time, otherTime] = [timeOf(one), timeOf(other)]
  return time === otherTime ? other.id - one.id : otherTime - time
}

export const appointmentRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .post('/', context => {
    const owner = context.get('owner')
    const readers = { serviceId: wholeNumber(), animalId: wholeNumber(), caseId: wholeNumber() }
    const fields = readFields(context.req.query(), readers, ['serviceId', 'animalId'])
    const { serviceId, animalId, caseId = nextId() } = fields
    if (!findService(serviceId)) throw notFound('service')
    const added = addAppointment(owner, { serviceId, caseId, animalId: findAnimalOf(owner, animalId).id })
    return context.json({ data: showAppointment(added, context) }, 201)
  })
  .get('/', context => {
    const { user } = context.get('owner')
    const {
      cursor,
      perPage = 10,
      fromDateTime,
      orderDirection,
    } = readFields(context.req.query(), {
      cursor: text(),
      perPage: wholeNumber(1, 100),
      fromDateTime: text(30, /^\d{4}-\d\d-\d\dT/),
      orderDirection: oneOf(['asc', 'desc']),
    })
    const wanted = appointments
      .filter(({ ownerId, status }) => ownerId === user.id && status !== 'pending' && status !== 'cancelled')
      .filter(({ booking }) => !fromDateTime || (booking && booking.dateTime >= fromDateTime))
      .sort(inListOrder)
    if (orderDirection === 'asc') wanted.reverse()

    const start = wanted.findIndex(({ id }) => String(id) === cursor) + 1
    const page = wanted.slice(start, start + perPage)
    const hasMore = start + page.length < wanted.length
    return context.json({
      data: page.map(appointment => showAppointment(appointment, context)),
      cursor: hasMore ? String(page.at(-1)?.id) : null,
    })
  })
  .get('/:id', context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    return context.json({ data: showAppointment(appointment, context) })
  })
  // What the owner says while booking.
  .put('/:id', async context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    const readers = { description: text(1000), weightInGrams: wholeNumber(1, 2_000_000), serviceId: wholeNumber(1) }
    const fields = readFields(await readBody(context), readers)
    if (appointment.status !== 'pending')
      throw new Refusal(409, 'APPOINTMENT_ALREADY_CONFIRMED', 'This appointment is already confirmed.')
    if (fields.serviceId !== undefined && !findService(fields.serviceId)) throw notFound('service')
    Object.assign(appointment, fields)
    return context.json({ data: showAppointment(appointment, context) })
  })
  .put('/:id/cancel', async context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    readFields(await readBody(context), { reason: text(50, /./) }, ['reason'])
    if (appointment.status === 'cancelled')
      throw new Refusal(409, 'APPOINTMENT_IS_CANCELLED', 'This appointment is already cancelled.')
    if (!isAhead(appointment))
      throw new Refusal(409, 'APPOINTMENT_CANNOT_BE_CANCELLED', 'It is too late to cancel this appointment.')
    appointment.status = 'cancelled'
    return context.json({ data: showAppointment(appointment, context) })
  })
