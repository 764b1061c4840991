/*
 * Asks the owner what the problem is and lets the answer pick the service. The GET offers the
 * areas in the language of the request; the PUT accepts one of their keys and writes service and
 * area into the appointment. Both work from the same `areas`, so what is offered and what is
 * accepted can't drift apart.
 */
import { Hono } from 'hono'
import { findAppointmentOf } from '../appointments/appointments'
import { oneOf, pathNumber, readFields } from '../fields'
import { requestLanguage, wordsFor } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { Refusal } from '../refusal'
import { journeyTexts } from '../services/journey-texts'

/**
 * Both the key of the question and the key of its text in `journeyTexts`.
 */
const question = 'problem'

/** The answers with the service that helps. `triage` "vet": a time is chosen also where there is a queue. */
const areas = [
  { key: 'problem.stomach', serviceId: 1, triage: 'vet' },
  { key: 'problem.skin', serviceId: 1, triage: 'vet' },
  { key: 'problem.movement', serviceId: 1, triage: 'vet' },
  { key: 'problem.behaviour', serviceId: 1, triage: 'vet' },
  { key: 'problem.other', serviceId: 5 },
] as const

/** What owners are asked where the questions of a service can't begin. */
export const concernAreaRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/questions', context => {
    const words = wordsFor(journeyTexts, requestLanguage(context))
    const answers = areas.map(area => ({ ...area, text: words[area.key] }))
    return context.json({ questions: [{ key: question, text: words[question], answers }] })
  })
  .put('/:id/answer', context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    const readers = { answer_key: oneOf(areas.map(({ key }) => key)), question_key: oneOf([question]) }
    const { answer_key: key } = readFields(context.req.query(), readers, ['answer_key', 'question_key'])
    // Once a time is booked or the queue is joined, the service may no longer change.
    if (appointment.status !== 'pending')
      throw new Refusal(409, 'APPOINTMENT_ALREADY_CONFIRMED', 'This appointment is already confirmed.')
    const area = areas.find(each => each.key === key)
    if (area) appointment.serviceId = area.serviceId
    // The text is kept and not the key, so it stays in the language of this request.
    appointment.areaOfConcern = wordsFor(journeyTexts, requestLanguage(context))[key]
    return context.json({ data: null })
  })
