import { findAnimalNamed } from '../animals/records'
import type { Owner } from '../owners'
import { nextId } from '../tables'
import { vets, type Vet } from '../vets'
import { addAppointment } from './appointments'
import { newQueueStatus } from './queue-status'

const hour = 60 * 60 * 1000
const day = 24 * hour

const [amara, jonas] = vets as [Vet, Vet]

/** On the next quarter of an hour after the given time from now. */
const timeFromNow = (milliseconds: number) =>
  new Date(Math.ceil((Date.now() + milliseconds) / (hour / 4)) * (hour / 4)).toISOString()

const addBooking = (owner: Owner, animalId: number, serviceId: number, vet: Vet, fromNow: number) =>
  addAppointment(owner, {
    animalId,
    serviceId,
    status: fromNow > 0 ? 'booked' : 'ended',
    booking: { id: nextId(), dateTime: timeFromNow(fromNow), vet },
    endedAt: fromNow > 0 ? null : timeFromNow(fromNow + hour / 4),
  })

/** The dog was seen before and has a call booked, the cat waits in the queue. */
export const addDemonstrationAppointments = (owner: Owner) => {
  const biscuit = findAnimalNamed(owner.user.id, 'Biscuit')
  const mittens = findAnimalNamed(owner.user.id, 'Mittens')
  if (!biscuit || !mittens) return

  const limp = addBooking(owner, biscuit.id, 1, amara, -9 * day)
  limp.description = 'Limping on his left front leg since a long walk yesterday.'
  limp.areaOfConcern = 'Limping'
  limp.events = ['journal']
  limp.journal = {
    id: nextId(),
    vet: amara,
    signedAt: timeFromNow(-9 * day + hour),
    isUnread: true,
    anamnesis: 'Limping on the left front leg since a long walk. Eats and drinks as usual.',
    currentStatus: 'Bright and alert. Puts weight on the leg, shortened stride. No wound between the toes.',
    diagnosis: 'A strained shoulder is most likely.',
    treatment: '<p>Rest for <strong>seven days</strong>:</p><ul><li>short walks on a lead</li><li>no stairs</li></ul>',
    recommendation: 'See a vet in person if he stops putting weight on the leg.',
    prescription: '',
  }
  for (let month = 1; month <= 9; month++) addBooking(owner, biscuit.id, 4, jonas, -(30 * month + 20) * day)
  addBooking(owner, biscuit.id, 1, amara, 2 * day).description = 'Check whether the limp has gone.'

  const queued = addAppointment(owner, { animalId: mittens.id, serviceId: 5, status: 'queued' })
  queued.description = 'Scratches her ears a lot.'
  queued.queueStatus = newQueueStatus(queued)
}
