/*
 * Gives owners their cases, in pages or one at a time, with the state of those still active for a
 * pet, and marks events as seen. Cases are gathered by listCases on each request, then shaped by
 * showCase; for active ones, stateOf boils the latest appointment and its check-in down to one
 * state. Cases and events are looked up by the signed-in owner's id, so those of others are
 * answered as not found.
 */
import { Hono, type Context } from 'hono'
import { showAnimalType } from '../animals/animal-types'
import { findAnimalOf } from '../animals/animals'
import { animals } from '../animals/records'
import { isAhead, type Appointment } from '../appointments/records'
import { showAppointment } from '../appointments/show-appointment'
import { pathNumber, readFields, text, wholeNumber } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { findService } from '../services/records'
import { showService } from '../services/show-service'
import { listOpenCheckins } from './checkin-records'
import { listCases, writtenEvents, type Case } from './records'

/**
 * A case is described by its first appointment. The appointments are kept out of the spread, so
 * their raw records do not reach the answer.
 */
const showCase = ({ appointments: [first], ...shown }: Case, context: Context) => {
  const language = requestLanguage(context)
  const animal = animals.find(({ id }) => id === first?.animalId)
  const service = findService(first?.serviceId ?? 0)
  const firstService = service && showService(service, language)
  // The owner's concern comes before the name of the service. Null and undefined alone fall
  // through, so an empty concern would stay as the name.
  const name = first?.areaOfConcern ?? firstService?.name ?? ''
  return {
    ...shown,
    name,
    displayName: name,
    animalId: animal?.id,
    animalName: animal?.name ?? '',
    animal: animal && { id: animal.id, name: animal.name, animalType: showAnimalType(animal.type, language) },
    firstServiceId: first?.serviceId,
    firstService: firstService && { id: firstService.id, name: firstService.name, key: firstService.key },
    updatedAt: shown.latestEventTime,
  }
}

/** Where an open case stands, and by which of the wishes it is in the answer. */
const stateOf = ({ events }: Case, latest: Appointment) => {
  // A check-in counts once it is due. One planned for tomorrow leaves the case in the state of its
  // appointment.
  const checkin = listOpenCheckins(latest.ownerId).find(
    ({ appointmentId, dueAt }) => appointmentId === latest.id && dueAt <= new Date(),
  )
  // The order of these checks is their rank: the queue goes before a check-in, and a check-in
  // before the state of the appointment itself.
  if (latest.status === 'queued')
    return latest.queueStatus?.unit === 'minutes'
      ? { wish: 'queued', appointmentStatus: 'unassigned' }
      : { wish: 'queued', appointmentStatus: 'tickMedicationPending' }
  if (checkin?.type === 'resolution_check')
    return { wish: 'caseResolution', appointmentStatus: 'caseResolutionCheckInNeeded' }
  if (checkin) return { wish: 'checkIns', appointmentStatus: 'checkInNeeded' }
  const getStatus = () => {
    // Has to come first, because an appointment still ahead has no journal yet and would otherwise
    // count as one whose journal is being prepared.
    if (isAhead(latest)) return 'upcoming'
    // Looks at the events of the whole case. An unopened prescription hides an unread journal,
    // which shows again once the prescription has been opened.
    if (events.some(({ type, action }) => type === 'prescription' && action === 'new')) return 'prescriptionReady'
    if (!latest.journal) return 'preparingJournal'
    return latest.journal.isUnread ? 'journalCompleted' : 'followUp'
  }
  return { wish: 'appointments', appointmentStatus: getStatus() }
}

/** Below /api/v2/animal-cases. */
export const caseRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/', context => {
    const owner = context.get('owner')
    const readers = { cursor: text(), perPage: wholeNumber(1, 100), animalId: wholeNumber(1) }
    const { cursor, perPage = 10, animalId } = readFields(context.req.query(), readers)
    // Called just for its refusal: a pet that is not the owner's throws here instead of giving an
    // empty list.
    if (animalId !== undefined) findAnimalOf(owner, animalId)

    const cases = listCases(owner.user.id, animalId)
    // The cursor is the id of the last case on the page before. If it is absent or unknown,
    // findIndex gives -1 and the start becomes 0, the first page.
    const start = cases.findIndex(({ id }) => String(id) === cursor) + 1
    const page = cases.slice(start, start + perPage)
    // With twelve cases and ten to a page, 0 + 10 is below 12, so there is more; on the second
    // page 10 + 2 is not, and the next cursor is null.
    const hasMore = start + page.length < cases.length
    // Counted over all the cases found and not just this page, so the layout stays the same from
    // page to page.
    const pets = new Set(cases.map(({ appointments: [first] }) => first?.animalId))
    return context.json({
      data: page.map(found => showCase(found, context)),
      cursor: { prev: start > 0 ? String(page[0]?.id) : null, next: hasMore ? String(page.at(-1)?.id) : null },
      meta: { layout: pets.size > 1 ? 'multiple' : 'single' },
    })
  })
  .get('/animals/:id/active', context => {
    const owner = context.get('owner')
    const animal = findAnimalOf(owner, pathNumber(context, 'id'))
    // Without any wish the list is empty, and so is the answer.
    const wishes = context.req.queries('allow[]') ?? []
    const active = listCases(owner.user.id, animal.id).flatMap(found => {
      // The state follows the last appointment while the name follows the first, so both rely on
      // the order in which listCases gives them.
      const latest = found.appointments.at(-1)
      // An empty array makes flatMap leave the case out, while a plain object becomes one entry.
      if (found.status === 'resolved' || !latest) return []
      const { wish, appointmentStatus } = stateOf(found, latest)
      if (!wishes.includes(wish)) return []
      const appointment = showAppointment(latest, context)
      return { animalCase: showCase(found, context), appointment, appointmentStatus }
    })
    return context.json({ data: active })
  })
  .post('/events/:id/interacted', context => {
    const { user } = context.get('owner')
    const id = pathNumber(context, 'id')
    const event = writtenEvents.find(written => written.id === id && written.ownerId === user.id)
    if (!event) throw notFound('event')
    // Changes the shared record itself, and doing so again makes no difference.
    event.isNew = false
    return context.json({ data: null })
  })
  .get('/:id{\\d+}', context => {
    const caseId = pathNumber(context, 'id')
    const found = listCases(context.get('owner').user.id).find(({ id }) => id === caseId)
    if (!found) throw notFound('case')
    return context.json({ data: showCase(found, context) })
  })
