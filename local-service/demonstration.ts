import { addAnimal } from './animals/animals'
import { newQueueStatus } from './booking/queues'
import { addAppointment } from './cases/appointments'
import { email, password } from './demonstration-sign-in'
import { createOwner } from './owners'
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
    color: 'Golden',
    birthdate: '2019-05-14',
    weightInGrams: 29_400,
    gender: 'y',
    picture: 'dog-golden',
    familyVet: 'Elm Street Vets',
    ...(owner.user.countryId === 840 && {
      insuranceCompany: { id: 1, name: 'Grelland', hasActiveIntegration: true },
      policyNumber: 'GR-204518',
    }),
  })
  const mittens = addAnimal(owner, {
    name: 'Mittens',
    type: 'cat',
    race: 'Domestic Shorthair',
    breeds: [{ name: 'Domestic Shorthair', slug: 'domestic-shorthair' }],
    birthdate: '2021-09-02',
    weightInGrams: 4100,
    gender: 'x',
    picture: 'cat-grey',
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

/** The demonstration owner lives in every market, so that each edition has one who lacks nothing. */
const homes = [
  { countryId: 826, phone: '+447400123456', address: '12 Elm Street', city: 'Leeds', postalCode: 'LS1 4AP' },
  { countryId: 124, phone: '+14165550123', address: '48 Maple Avenue', city: 'Toronto', postalCode: 'M4W 1A5' },
  { countryId: 208, phone: '+4520123456', address: 'Elmegade 12', city: 'København', postalCode: '2200' },
  { countryId: 246, phone: '+358401234567', address: 'Jalavatie 12', city: 'Helsinki', postalCode: '00100' },
  { countryId: 276, phone: '+4915123456789', address: 'Ulmenstraße 12', city: 'Leipzig', postalCode: '04103' },
  { countryId: 578, phone: '+4740123456', address: 'Almeveien 12', city: 'Oslo', postalCode: '0350' },
  { countryId: 752, phone: '+46701234567', address: 'Almgatan 12', city: 'Malmö', postalCode: '211 20' },
  { countryId: 840, phone: '+12125550123', address: '12 Elm Street', city: 'Albany', postalCode: '12207' },
]

const regions: Record<number, string> = { 124: 'ON', 840: 'NY' }

const demonstrationOwners = homes.map(home =>
  createOwner(
    {
      ...home,
      uuid: `00000000-0000-4000-8000-000000000${home.countryId}`, // a token outlives this program
      usStateId: regions[home.countryId] ?? '',
      firstName: 'Robin',
      lastName: 'Hartley',
      email,
    },
    { password, personalNumber: home.countryId === 752 ? '198505141234' : undefined },
  ),
)
demonstrationOwners.forEach(addPetsAndAppointments)

export const findDemonstrationOwner = (countryId: number) =>
  demonstrationOwners.find(({ user }) => user.countryId === countryId) ?? demonstrationOwners[0]!

const sister = createOwner({ firstName: 'Alex', lastName: 'Hartley', email: 'alex@example.com' })
addAnimal(sister, {
  name: 'Pepper',
  type: 'dog',
  race: 'Border Collie',
  breeds: [{ name: 'Border Collie', slug: 'border-collie' }],
  birthdate: '2022-03-08',
  weightInGrams: 16_800,
  gender: 'f',
  picture: 'dog-black',
  sharedWith: demonstrationOwners.map(({ user }) => user.id),
})
