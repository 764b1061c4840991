import { addAnimal } from './animals/animals'
import { email, password } from './demonstration-sign-in'
import { features } from './features'
import { homes } from './homes'
import { createOwner, type Owner } from './owners'

/** What each feature has to show. */
export const addDemonstration = (owner: Owner) => features.forEach(({ demonstrate }) => demonstrate?.(owner))

/** The demonstration owner lives in every market, so that each edition has one who lacks nothing. */
const demonstrationOwners = homes.map(home =>
  createOwner(
    {
      ...home,
      uuid: `00000000-0000-4000-8000-000000000${home.countryId}`, // a token outlives this program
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
