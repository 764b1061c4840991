import { appointments } from '../appointments/records'
import type { Owner } from '../owners'
import { addNote, prescribe, recommendProducts, referToClinic } from './advice'

const DAY_MS = 24 * 60 * 60_000

/** The consultation of which the journal is written has everything that a vet can add. */
export const addDemonstrationAdvice = (owner: Owner) => {
  const consultation = appointments.find(({ ownerId, journal }) => ownerId === owner.user.id && journal !== null)
  if (!consultation?.journal) return
  const signedAt = Date.parse(consultation.journal.signedAt)
  const daysLater = (days: number) => new Date(signedAt + days * DAY_MS).toISOString()

  prescribe(consultation, 'Meloxicam 1.5 mg/ml, 10 ml.\nOnce a day with food, for five days.', daysLater(0))
  recommendProducts(consultation, 3, daysLater(0))
  addNote(consultation, 'If he still limps after a week, an X-ray of the shoulder will tell more.', daysLater(1))
  referToClinic(consultation, daysLater(2))
}
