/*
 * Builds an owner's cases from the appointments that share a case id; there is no table of cases.
 * A timeline mixes two sources: events that vets add, which are stored, and events worked out from
 * each appointment whenever it is asked for. From the sorted timeline follow the case's times and
 * its latest action, and then the order of the cases. Being resolved is kept apart, as a list of
 * case ids.
 */
import { appointments, isAhead, type Appointment } from '../appointments/records'
import { isRatingDue } from '../consultation/records'
import { journeys } from '../services/journey-records'
import { createTable, nextId } from '../tables'

interface WrittenEvent {
  id: number
  ownerId: number
  caseId: number
  type: 'journal_comment' | 'prescription' | 'product_recommendation' | 'clinic_referral'
  /** A journal, except for a prescription, which is a record of its own. */
  eventableId: number
  createdAt: string
  isNew: boolean
  morphModel?: { journalId: number; comment: string; user: { displayName: string } }
}

/** What vets add to a case. All else that happens in it can be read off its appointments. */
export const writtenEvents = createTable<WrittenEvent>()

/**
 * Owner and case are taken from the appointment, so an event cannot land in a case other than that
 * of its consultation. The time may be given, as the sample data does, and is otherwise now.
 */
export const addCaseEvent = (
  { ownerId, caseId }: Appointment,
  {
    createdAt = new Date().toISOString(),
    ...event
  }: Pick<WrittenEvent, 'type' | 'eventableId' | 'morphModel'> & { createdAt?: string },
) => {
  const added = { ...event, createdAt, id: nextId(), ownerId, caseId, isNew: true }
  writtenEvents.push(added)
  return added
}

const resolvedCases = createTable<{ ownerId: number; caseId: number }>()

/**
 * Resolving twice adds a second entry, which does no harm because toCase only asks whether there
 * is one.
 */
export const resolveCase = ({ ownerId, caseId }: Pick<Appointment, 'ownerId' | 'caseId'>) =>
  void resolvedCases.push({ ownerId, caseId })

/**
 * Lives as long as the process, and so do the ids in it.
 */
const ids = new Map<string, number>()

/** An event that is read off an appointment has the same id each time. */
const idOf = (type: string, appointmentId: number) => {
  // The type is part of the key because one appointment can give several events, such as a journal
  // and a booking.
  const key = `${type} ${appointmentId}`
  const id = ids.get(key) ?? nextId()
  ids.set(key, id)
  return id
}

interface TimelineEvent {
  id: number
  type: string
  eventableId: number
  createdAt: string
  action: 'new' | 'upcoming_appointment' | null
  morphModel?: object
}

const eventsOf = (appointment: Appointment): TimelineEvent[] => {
  const { id, description, journal, status, booking } = appointment
  // The earlier of the two times, so a consultation entered today but held yesterday has its
  // events yesterday. Sorting as text works while both are ISO times in the same form.
  const bookedAt = [appointment.createdAt, booking?.dateTime ?? appointment.createdAt].sort()[0] ?? ''
  const journey = journeys.find(({ appointmentId }) => appointmentId === id)
  // The rest is spread last, so a journal can replace the common time with that of its signing.
  const event = (type: string, eventableId: number, rest: Partial<TimelineEvent> = {}): TimelineEvent => ({
    id: idOf(type, id),
    type,
    eventableId,
    createdAt: bookedAt,
    action: null,
    ...rest,
  })
  // A condition that fails leaves null, false or undefined in the list, and the filter keeps only
  // real events. A description counts as an event of its own only when no journey was begun.
  return [
    journal && event('journal', journal.id, { createdAt: journal.signedAt, action: journal.isUnread ? 'new' : null }),
    booking && event('appointment', id, { action: isAhead(appointment) ? 'upcoming_appointment' : null }),
    status === 'queued' && event('appointment_queue', id, { morphModel: { appointmentId: id } }),
    journey && event('triage', journey.id),
    !journey && description !== '' && event('appointment_media', id),
  ].filter(found => typeof found === 'object' && found !== null)
}

const byTime = (one: { createdAt: string }, other: { createdAt: string }) =>
  Date.parse(other.createdAt) - Date.parse(one.createdAt)

/**
 * Owner and case ids are dropped from stored events, and the new mark becomes an action. The sort
 * is stable, so at equal times stored events come first, then the appointments later in the table.
 */
const timelineOf = (caseId: number, own: Appointment[]) => {
  const written = writtenEvents.filter(event => event.caseId === caseId)
  return [
    ...written.map(({ isNew, ownerId: _ownerId, caseId: _caseId, ...event }): TimelineEvent => ({
      ...event,
      action: isNew ? 'new' : null,
    })),
    ...own.toReversed().flatMap(eventsOf),
  ].sort(byTime)
}

/**
 * Relies on the events being sorted newest first: the last one gives the creation and the first
 * one the latest time.
 */
const toCase = (caseId: number, own: Appointment[]) => {
  const events = timelineOf(caseId, own)
  const isResolved = resolvedCases.some(resolved => resolved.caseId === caseId)
  // The order of the two actions below is their rank. A case with both an unread journal and a
  // coming appointment reports new, whichever event is later.
  const actions = events.map(({ action }) => action)
  return {
    id: caseId,
    status: isResolved ? ('resolved' as const) : ('open' as const),
    appointments: own,
    events,
    createdAt: events.at(-1)?.createdAt ?? '',
    latestEventTime: events[0]?.createdAt ?? null,
    latestAction: (['new', 'upcoming_appointment'] as const).find(action => actions.includes(action)) ?? null,
    latestReviewableAppointment: own.findLast(isRatingDue)?.id ?? null,
  }
}

export type Case = ReturnType<typeof toCase>

/** The latest change first. What was cancelled or never booked leaves no trace. */
export const listCases = (ownerId: number, animalId?: number) => {
  // Without an animal, the cases of all the owner's pets are listed.
  const own = appointments.filter(
    appointment =>
      appointment.ownerId === ownerId &&
      (animalId === undefined || appointment.animalId === animalId) &&
      appointment.status !== 'pending' &&
      appointment.status !== 'cancelled',
  )
  // The set leaves one of each case id, so a case with three appointments is built once from all
  // three.
  return [...new Set(own.map(({ caseId }) => caseId))]
    .map(id =>
      toCase(
        id,
        own.filter(({ caseId }) => caseId === id),
      ),
    )
    .sort((one, other) => byTime({ createdAt: one.latestEventTime ?? '' }, { createdAt: other.latestEventTime ?? '' }))
}
