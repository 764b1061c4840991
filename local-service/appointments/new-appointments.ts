/*
 * Turns a list of plain wishes into appointments of one owner. Each wish is read with the
 * `newAppointment` readers, its animal is found by name, and `addAppointment` makes the record.
 * That record is then completed in place, either with a queue status or with a booking.
 */
import { findAnimalNamed } from '../animals/records'
import { belonging } from '../feature'
import { listOf, readFields, text, wholeNumber } from '../fields'
import type { Owner } from '../owners'
import { notFound } from '../refusal'
import { nextId } from '../tables'
import { vets } from '../vets'
import { addAppointment } from './appointments'
import { newQueueStatus } from './queue-status'

/** With a time it is booked, otherwise it waits in the queue. One that began before counts as a call under way. */
const newAppointment = {
  animal: text(),
  serviceId: wholeNumber(1),
  // No range is checked, so a negative number passes: -5 gives a start five minutes ago.
  startsInMinutes: (value: unknown) => (typeof value === 'number' ? value : undefined),
  description: text(1000),
}

/**
 * The animal is looked up first, so an unknown name throws before anything is added for this wish.
 */
const addBookedOrQueued = (owner: Owner, wanted: ReturnType<typeof readFields<typeof newAppointment, 'animal'>>) => {
  const { animal: name, startsInMinutes, serviceId = 1, description = '' } = wanted
  const animal = findAnimalNamed(owner.user.id, name)
  if (!animal) throw notFound('pet')
  const appointment = addAppointment(owner, { animalId: animal.id, serviceId, description })
  // Compared with `undefined`, because 0 is a valid start, namely now.
  if (startsInMinutes === undefined)
    return Object.assign(appointment, { status: 'queued', queueStatus: newQueueStatus(appointment) })
  const dateTime = new Date(Date.now() + startsInMinutes * 60_000).toISOString()
  return Object.assign(appointment, { status: 'booked', booking: { id: nextId(), dateTime, vet: vets[0] } })
}

export const newAppointments = belonging(
  listOf(value => readFields(value, newAppointment, ['animal'])),
  (owner, wanted) => wanted.map(appointment => addBookedOrQueued(owner, appointment)),
)
