/*
 * Fills an owner's existing appointments with sample content, so that the timelines have something
 * to show. Consultations with a journal get advice, those still ahead get an answered
 * questionnaire, and old ones have their cases resolved.
 */
import { appointments, isAhead, type Appointment } from '../appointments/records'
import type { Owner } from '../owners'
import { beginJourney } from '../services/journeys'
import { addNote, prescribe, recommendProducts, referToClinic } from './advice'
import { resolveCase } from './records'

const DAY_MS = 24 * 60 * 60_000

/** Everything that a vet can add to a journal. */
const addAdvice = (consultation: Appointment) => {
  // Needs a signed journal: without one the time is NaN and toISOString throws. The caller passes
  // only consultations that have a journal.
  const signedAt = Date.parse(consultation.journal?.signedAt ?? '')
  const daysLater = (days: number) => new Date(signedAt + days * DAY_MS).toISOString()

  // The times are spread from the signing to two days after it, so the timeline, which sorts by
  // time, shows the referral on top.
  prescribe(consultation, 'Meloxicam 1.5 mg/ml, 10 ml.\nOnce a day with food, for five days.', daysLater(0))
  recommendProducts(consultation, 3, daysLater(0))
  addNote(consultation, 'If he still limps after a week, an X-ray of the shoulder will tell more.', daysLater(1))
  referToClinic(consultation, daysLater(2))
}

const answerQuestions = (appointment: Appointment) =>
  Object.assign(beginJourney(appointment), {
    position: 3,
    answers: {
      problem: [{ answerReference: 'problem.movement', answerText: 'Limping or pain' }],
      signs: [{ answerReference: 'signs.none', answerText: 'None of these' }],
    },
  })

/** Among the cases is one of each event. Those of earlier months are resolved. */
export const addDemonstrationCases = (owner: Owner) => {
  const own = appointments.filter(({ ownerId }) => ownerId === owner.user.id)
  own.filter(({ journal }) => journal !== null).forEach(addAdvice)
  own.filter(isAhead).forEach(answerQuestions)
  // A consultation that ended 31 days ago is resolved and one of 29 days ago is not. Without an
  // end the comparison is with NaN, which is false, so the case stays open.
  own.filter(({ endedAt }) => Date.parse(endedAt ?? '') < Date.now() - 30 * DAY_MS).forEach(resolveCase)
}
