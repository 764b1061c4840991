import { addAnimal } from './animals/animals'
import { email, password } from './demonstration-sign-in'
import { features } from './features'
import { createOwner, type Owner } from './owners'

/** What each feature has to show. */
export const addDemonstration = (owner: Owner) => features.forEach(({ demonstrate }) => demonstrate?.(owner))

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
demonstrationOwners.forEach(addDemonstration)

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
