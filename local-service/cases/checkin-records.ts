import { appointments, type Appointment } from '../appointments/records'
import { createTable, nextId } from '../tables'

export const checkinTypes = ['veterinarian', 'resolution_check', 'clinic'] as const
export type CheckinType = (typeof checkinTypes)[number]

interface Checkin {
  id: number
  ownerId: number
  appointmentId: number
  type: CheckinType
  dueAt: Date
  isAnswered: boolean
}

const checkins = createTable<Checkin>()

/** Asks the owner how the pet is. There is one open question for each consultation, the latest. */
export const scheduleCheckin = ({ id: appointmentId, ownerId }: Appointment, type: CheckinType, dueAt: Date) => {
  const open = checkins.find(checkin => checkin.appointmentId === appointmentId && !checkin.isAnswered)
  if (open) return Object.assign(open, { type, dueAt })
  const checkin: Checkin = { id: nextId(), ownerId, appointmentId, type, dueAt, isAnswered: false }
  checkins.push(checkin)
  return checkin
}

/** Those that wait for an answer, the longest due first. */
export const listOpenCheckins = (ownerId: number) =>
  checkins
    .filter(checkin => checkin.ownerId === ownerId && !checkin.isAnswered)
    .sort((one, other) => Number(one.dueAt) - Number(other.dueAt))
    .flatMap(checkin => {
      const appointment = appointments.find(({ id }) => id === checkin.appointmentId)
      return appointment ? { ...checkin, appointment } : []
    })

export const findCheckin = (checkinId: number, { id: appointmentId }: Appointment) =>
  checkins.find(checkin => checkin.id === checkinId && checkin.appointmentId === appointmentId)

interface CaseRating {
  ownerId: number
  caseId: number
  rating?: number
  comment?: string
}

const caseRatings = createTable<CaseRating>()

/** Stars and words come one after the other, and the last ones count. */
export const rateCase = ({ ownerId, caseId, ...said }: CaseRating) => {
  const rating = caseRatings.find(known => known.ownerId === ownerId && known.caseId === caseId)
  if (rating) Object.assign(rating, said)
  else caseRatings.push({ ownerId, caseId, ...said })
}

export const findCaseRating = (caseId: number) => caseRatings.find(rating => rating.caseId === caseId)
