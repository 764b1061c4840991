import { randomUUID } from 'node:crypto'
import type { Appointment } from '../appointments/records'
import { createTable } from '../tables'

interface Call {
  /** A random one for each call. */
  uuid: string
  ownerId: number
  appointmentId: number
  /** `missed` when the vet gave up, `ended` when somebody hung up after the answer, `failed` when the session broke. */
  state: 'ringing' | 'answered' | 'rejected' | 'missed' | 'ended' | 'failed'
}

const calls = createTable<Call>()

export const startCall = ({ id: appointmentId, ownerId }: Appointment) => {
  const call: Call = { uuid: randomUUID(), ownerId, appointmentId, state: 'ringing' }
  calls.push(call)
  return call
}

export const findLastCall = ({ id }: Pick<Appointment, 'id'>) =>
  calls.findLast(({ appointmentId }) => appointmentId === id)

interface Rating {
  ownerId: number
  appointmentId: number
  rate?: number
  ratingReasons?: Record<string, number>
  comment?: string
}

const ratings = createTable<Rating>()

export const findRating = ({ id }: Pick<Appointment, 'id'>) => ratings.find(({ appointmentId }) => appointmentId === id)

/** What the owner says comes in steps. */
export const addToRating = ({ id, ownerId }: Appointment, said: Partial<Rating>) => {
  const rating = findRating({ id })
  if (rating) Object.assign(rating, said)
  else ratings.push({ ownerId, appointmentId: id, ...said })
}

/** Owners who have talked to the vet are asked once how it was. */
export const isRatingDue = (appointment: Appointment) =>
  findRating(appointment)?.rate === undefined &&
  calls.some(({ appointmentId, state }) => appointmentId === appointment.id && ['answered', 'ended'].includes(state))
