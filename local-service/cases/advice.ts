/*
 * Stores what a vet adds to a consultation once its journal is written, and puts an event for it
 * in the owner's case. Each function asks for the journal first, so that without one it throws
 * before anything is stored. Prescriptions and recommendations also get a table of their own,
 * while a note lives in its event.
 */
import type { Appointment } from '../appointments/records'
import { notFound } from '../refusal'
import { createTable, nextId } from '../tables'
import { vetName } from '../vets'
import { addCaseEvent } from './records'

interface Prescription {
  id: number
  ownerId: number
  text: string
  signedAt: string
}

export const prescriptions = createTable<Prescription>()

/**
 * Has no id of its own: the journal's id identifies it, and recommendProducts keeps one for each
 * journal.
 */
interface Recommendation {
  ownerId: number
  journalId: number
  productCount: number
}

export const recommendations = createTable<Recommendation>()

/** All of it belongs to a consultation of which the vet has written the journal. */
const journalOf = ({ journal }: Appointment) => {
  if (!journal) throw notFound('journal')
  return journal
}

export const addNote = (appointment: Appointment, comment: string, createdAt?: string) => {
  const { id: journalId, vet } = journalOf(appointment)
  const morphModel = { journalId, comment, user: { displayName: vetName(vet) } }
  return addCaseEvent(appointment, { type: 'journal_comment', eventableId: journalId, morphModel, createdAt })
}

export const prescribe = (appointment: Appointment, text: string, createdAt?: string) => {
  // A prescription carries the time at which the journal was signed, even if it is added later.
  const { signedAt } = journalOf(appointment)
  const prescription = { id: nextId(), ownerId: appointment.ownerId, text, signedAt }
  // Stored before its event, so that the event does not point to something still absent.
  prescriptions.push(prescription)
  return addCaseEvent(appointment, { type: 'prescription', eventableId: prescription.id, createdAt })
}

/** For what owners have no screen that tells of their visit: it would stay new for ever. */
const addSeenEvent = (...event: Parameters<typeof addCaseEvent>) =>
  Object.assign(addCaseEvent(...event), { isNew: false })

/** The latest recommendation for a journal counts. */
export const recommendProducts = (appointment: Appointment, productCount: number, createdAt?: string) => {
  const { id: journalId } = journalOf(appointment)
  const { ownerId } = appointment
  const known = recommendations.find(recommendation => recommendation.journalId === journalId)
  // Recommending 3 products and then 1 leaves one record with a count of 1 and a single event. The
  // return value here is that record, not an event.
  if (known) return Object.assign(known, { productCount })
  recommendations.push({ ownerId, journalId, productCount })
  return addSeenEvent(appointment, { type: 'product_recommendation', eventableId: journalId, createdAt })
}

export const referToClinic = (appointment: Appointment, createdAt?: string) =>
  addSeenEvent(appointment, { type: 'clinic_referral', eventableId: journalOf(appointment).id, createdAt })
