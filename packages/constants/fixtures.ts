/*
 * Builds sample appointments, media and journals from fixed texts and random ids. The ids are
 * drawn once, when the module loads, so two records of one kind share theirs unless an override
 * tells them apart. Overrides are spread last and win, even with `undefined`.
 */
import type { Journal } from './appointment'

/** A whole number from `minimum` to `maximum`, both included. */
export const randomIntFromInterval = (minimum: number, maximum: number) =>
  Math.floor(Math.random() * (maximum - minimum + 1) + minimum)

const appointmentId = randomIntFromInterval(1, 1000)
const mediaId = randomIntFromInterval(1, 1000)
/**
 * Drawn apart from the appointment's own id above: a journal is sure to belong to a sample
 * appointment only when an override sets `appointmentId`.
 */
const journalIds = {
  id: randomIntFromInterval(100, 1000),
  animalId: randomIntFromInterval(100, 1000),
  appointmentId: randomIntFromInterval(100, 10000),
  createdBy: randomIntFromInterval(100, 10000),
}

export const createMockAppointment = (overrides: Record<string, unknown> = {}) => ({
  id: appointmentId,
  description: 'Limping since this morning.',
  customerId: 2,
  bookingId: 2,
  serviceId: 1,
  vetOffline: null,
  vetOnline: null,
  status: '1',
  ...overrides,
})

export const createMockAppointmentMedia = (overrides: { id?: number; name?: string; url?: string } = {}) => ({
  id: mediaId,
  name: 'paw.jpg',
  url: 'paw.jpg',
  ...overrides,
})

/**
 * The spread is shallow, so an override of `event` replaces the whole object.
 */
export const createMockJournal = (overrides: Partial<Journal> = {}): Journal => ({
  ...journalIds,
  status: true,
  notified: '2025-03-01',
  anamnesis: 'Limping since yesterday.',
  currentStatus: 'Bright and alert.',
  diagnosis: 'A sprained paw.',
  recommendation: 'Short walks on a lead.',
  treatment: '<p>Rest for a week.</p>',
  prescription: 'None.',
  event: { unread: false },
  ...overrides,
})
