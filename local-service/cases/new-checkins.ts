/*
 * Creates check-ins on request for an owner's named pets, each with a finished consultation to
 * belong to. The input is read as a list, and each entry goes through addCheckin in turn.
 */
import { findAnimalNamed } from '../animals/records'
import { addAppointment } from '../appointments/appointments'
import { belonging } from '../feature'
import { listOf, oneOf, readFields, text } from '../fields'
import type { Owner } from '../owners'
import { notFound } from '../refusal'
import { nextId } from '../tables'
import { vets, type Vet } from '../vets'
import { checkinTypes, scheduleCheckin } from './checkin-records'

/**
 * The cast promises the compiler at least one vet; nothing checks it at run time.
 */
const [amara] = vets as [Vet]

const DAY_MS = 24 * 60 * 60_000

const newCheckin = { animal: text(), type: oneOf(checkinTypes) }

/** After a consultation of the day before, due now. */
const addCheckin = (owner: Owner, wanted: ReturnType<typeof readFields<typeof newCheckin, 'animal' | 'type'>>) => {
  const animal = findAnimalNamed(owner.user.id, wanted.animal)
  if (!animal) throw notFound('pet')
  const yesterday = new Date(Date.now() - DAY_MS).toISOString()
  // The consultation has to come first, since scheduleCheckin takes its id and owner from it.
  // Being ended, it also appears in the clinic's check-in rows.
  const consultation = addAppointment(owner, {
    animalId: animal.id,
    serviceId: 1,
    status: 'ended',
    booking: { id: nextId(), dateTime: yesterday, vet: amara },
    endedAt: yesterday,
  })
  return scheduleCheckin(consultation, wanted.type, new Date())
}

export const newCheckins = belonging(
  listOf(value => readFields(value, newCheckin, ['animal', 'type'])),
  (owner, wanted) => wanted.map(checkin => addCheckin(owner, checkin)),
)
