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
  const { signedAt } = journalOf(appointment)
  const prescription = { id: nextId(), ownerId: appointment.ownerId, text, signedAt }
  prescriptions.push(prescription)
  return addCaseEvent(appointment, { type: 'prescription', eventableId: prescription.id, createdAt })
}

/** The latest recommendation for a journal counts. */
export const recommendProducts = (appointment: Appointment, productCount: number, createdAt?: string) => {
  const { id: journalId } = journalOf(appointment)
  const { ownerId } = appointment
  const known = recommendations.find(recommendation => recommendation.journalId === journalId)
  if (known) return Object.assign(known, { productCount })
  recommendations.push({ ownerId, journalId, productCount })
  const event = addCaseEvent(appointment, { type: 'product_recommendation', eventableId: journalId, createdAt })
  // Nobody tells that the products were looked at, so they would stay new for ever.
  return Object.assign(event, { isNew: false })
}

export const referToClinic = (appointment: Appointment, createdAt?: string) =>
  addCaseEvent(appointment, { type: 'clinic_referral', eventableId: journalOf(appointment).id, createdAt })
