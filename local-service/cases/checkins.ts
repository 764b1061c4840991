/*
 * Serves the owner's side of the check-ins: which questions are open, the answers to them, and the
 * rating of a case. A question leaves the list of due ones when it is answered or put off, and a
 * put-off one returns when its new time comes. The tables behind this are in checkin-records, and
 * the handlers here check that the case or consultation belongs to the owner before they change
 * anything.
 */
import { Hono, type Context } from 'hono'
import { showRecommendations } from '../animals/recommendations'
import { findAppointmentOf } from '../appointments/appointments'
import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { oneOf, pathNumber, readBody, readFields, text } from '../fields'
import { signedIn, type Owner, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { vetName } from '../vets'
import { findCheckin, listOpenCheckins, rateCase } from './checkin-records'

/**
 * 259,200,000 milliseconds, which is three days.
 */
const REMINDER_MS = 3 * 24 * 60 * 60_000

/**
 * The keys are also the answers that assistance accepts below, so a key added here is at once
 * allowed in a request.
 */
const worried = {
  assistance_remind_me: ['articles'],
  assistance_wait_and_see: ['articles', 'food'],
  assistance_issues_resolved: ['food', 'offer', 'articles'],
}

/** What is recommended after each answer; for some it depends on what the owner wishes next. */
const outcomeBranches = {
  symptoms_improved: ['food', 'offer', 'articles'],
  symptoms_present: worried,
  symptoms_worsened: worried,
  visited_clinic: ['food', 'articles'],
  planned_visit_clinic: worried,
  not_planning_visit_clinic: worried,
}

/**
 * Takes a check-in already joined with its appointment. The animal may not be found, and then the
 * name is empty, the cards are an empty object and the cover is false.
 */
const showCheckin = ({ appointment, ...checkin }: ReturnType<typeof listOpenCheckins>[number], context: Context) => {
  const animal = animals.find(({ id }) => id === appointment.animalId)
  return {
    id: checkin.id,
    type: checkin.type,
    appointmentId: appointment.id,
    caseId: appointment.caseId,
    animalName: animal?.name ?? '',
    veterinaryDisplayName: appointment.booking ? vetName(appointment.booking.vet) : '',
    bookingDatetime: appointment.booking?.dateTime ?? null,
    followUpIsCovered: !!animal?.insuranceCompany,
    outcomes: { cards: animal ? showRecommendations(animal, context) : {}, outcomeBranches },
  }
}

/**
 * A case belongs to an owner through the appointments in it, so one matching appointment is
 * enough.
 */
const hasCase = ({ user }: Owner, caseId: number) =>
  appointments.some(appointment => appointment.caseId === caseId && appointment.ownerId === user.id)

/**
 * Makes the handler for both methods of the same path. Each may carry stars and words, but POST
 * insists on the rating and PUT on the comment.
 */
const rate = (required: 'rating' | 'comment') => async (context: Context<SignedIn>) => {
  const owner = context.get('owner')
  const caseId = pathNumber(context, 'id')
  if (!hasCase(owner, caseId)) throw notFound('case')
  const readers = { rating: oneOf([1, 2, 3, 4, 5]), comment: text(1000) }
  rateCase({ ownerId: owner.user.id, caseId, ...readFields(await readBody(context), readers, [required]) })
  return context.json({ data: null })
}

/** Below /api/v2/animal-cases. */
export const checkinRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/check-ins', context => {
    const isDue = ({ dueAt }: { dueAt: Date }) => dueAt <= new Date()
    const open = listOpenCheckins(context.get('owner').user.id)
    // Only the exact value 1 lifts the time limit; with anything else, questions due later stay
    // hidden.
    const wanted = context.req.query('ignoreTimeConstraint') === '1' ? open : open.filter(isDue)
    return context.json({ data: wanted.map(checkin => showCheckin(checkin, context)) })
  })
  .post('/:id/csat', rate('rating'))
  .put('/:id/csat', rate('comment'))

/**
 * A full recovery is a valid answer although it has no branch of recommendations, so it is added
 * by hand.
 */
const symptoms = oneOf([...Object.keys(outcomeBranches), 'fully_recovered'])
const assistance = oneOf([...Object.keys(worried), 'assistance_book_follow_up'])

/** Below /api/v2/appointments. */
export const checkinAnswerRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .put('/:id/check-ins/:checkinId', async context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    // Looked up by both ids, so a check-in of another consultation ends in the same refusal as an
    // unknown one.
    const checkin = findCheckin(pathNumber(context, 'checkinId'), appointment)
    if (!checkin) throw notFound('check-in')
    const answer = readFields(await readBody(context), { symptoms, assistance }, ['symptoms'])
    // A reminder keeps the question open and moves it three days on from now, not from the old due
    // time. Other answers close it, after which scheduleCheckin would start a new record for the
    // consultation.
    if (answer.assistance === 'assistance_remind_me') checkin.dueAt = new Date(Date.now() + REMINDER_MS)
    else checkin.isAnswered = true
    return context.json({ data: null })
  })
