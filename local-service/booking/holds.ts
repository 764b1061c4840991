import type { Appointment } from '../appointments/records'
import { Refusal } from '../refusal'
import { createTable, nextId } from '../tables'
import type { VetTime } from './free-times'

/** A time that is kept for an appointment while its owner makes up their mind and pays. */
interface Hold {
  ownerId: number
  appointmentId: number
  time: VetTime
  until: number
}

const holds = createTable<Hold>()
const minutesHeld = 10

export const standingHolds = () => holds.filter(({ until }) => until > Date.now())

export const endHolds = (isEnded: (hold: Hold) => boolean) => {
  const kept = holds.filter(hold => !isEnded(hold))
  holds.splice(0, holds.length, ...kept)
}

/** An appointment has one time: the next one takes the place of the one before. */
export const hold = ({ id, ownerId }: Appointment, time: VetTime) => {
  endHolds(({ appointmentId }) => appointmentId === id)
  holds.push({ ownerId, appointmentId: id, time, until: Date.now() + minutesHeld * 60_000 })
}

const standingHoldOf = ({ id }: Appointment) => standingHolds().find(({ appointmentId }) => appointmentId === id)

export const isHeld = (appointment: Appointment) => standingHoldOf(appointment) !== undefined

export const findHold = (appointment: Appointment) => {
  const standing = standingHoldOf(appointment)
  if (!standing) throw new Refusal(404, 'RESERVATION_EXPIRED', 'This time is no longer held for you.')
  return standing
}

/** Once nothing is left to pay. */
export const bookHeldTime = (appointment: Appointment) => {
  const { time } = findHold(appointment)
  const booking = { id: nextId(), dateTime: time.startsAt.toISOString(), vet: time.vet }
  Object.assign(appointment, { status: 'booked', booking })
  endHolds(({ appointmentId }) => appointmentId === appointment.id)
}
