import { addAnimal } from './animals'
import { addAppointment } from './appointments'
import { createOwner } from './owners'
import { newQueueStatus } from './queues'
import { nextId, type Owner, type Vet } from './records'
import { vets } from './vets'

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

/** A dog that was seen before and has a call booked, a cat in the queue, and a rabbit that lacks its details. */
export const addPetsAndAppointments = (owner: Owner) => {
  const biscuit = addAnimal(owner, {
    name: 'Biscuit',
    type: 'dog',
    race: 'Labrador Retriever',
    breeds: [{ name: 'Labrador Retriever', slug: 'labrador-retriever' }],
    color: 'Yellow',
    birthdate: '2019-05-14',
    weightInGrams: 29_400,
    gender: 'y',
    familyVet: 'Elm Street Vets',
  })
  const mittens = addAnimal(owner, {
    name: 'Mittens',
    type: 'cat',
    race: 'Domestic Shorthair',
    breeds: [{ name: 'Domestic Shorthair', slug: 'domestic-shorthair' }],
    birthdate: '2021-09-02',
    weightInGrams: 4100,
    gender: 'x',
  })
  addAnimal(owner, { name: 'Clover', type: 'rabbit' })

  const limp = addBooking(owner, biscuit.id, 1, amara, -9 * day)
  limp.description = 'Limping on his left front leg since a long walk yesterday.'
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

export const demonstrationSignIn = { email: 'robin@example.com', password: 'goodboy1' }

export const demonstrationOwner = createOwner(
  {
    uuid: '00000000-0000-4000-8000-000000000001', // a token outlives this program
    firstName: 'Robin',
    lastName: 'Hartley',
    email: demonstrationSignIn.email,
    phone: '+447700900123',
    address: '12 Elm Street',
    city: 'Leeds',
    postalCode: 'LS1 4AP',
  },
  { password: demonstrationSignIn.password },
)
addPetsAndAppointments(demonstrationOwner)

const sister = createOwner({ firstName: 'Alex', lastName: 'Hartley', email: 'alex@example.com' })
addAnimal(sister, {
  name: 'Pepper',
  type: 'dog',
  race: 'Border Collie',
  breeds: [{ name: 'Border Collie', slug: 'border-collie' }],
  birthdate: '2022-03-08',
  weightInGrams: 16_800,
  gender: 'f',
  sharedWith: [demonstrationOwner.user.id],
})
