/** @jest-environment node */
import { countryIds } from '../countries'
import { ask, createOwner, listOf } from '../test-client'

/**
 * Unlike most answers read here, the token stands at the top level and not under `data`.
 */
const generate = async (body: object) =>
  (await ask('/api/v2/developer/generate-user', { method: 'POST', body })).token as string
const prepare = async (query: string) => (await ask(`/api/v2/e2e/prepare?uniqueIdentifier=1&${query}`)).token as string
const userOf = async (token: string) => (await ask('/api/v2/user', { token })).data

// Runs once for each market, so a new entry in `countries` is tested without a change here.
test.each(countryIds)('market %s has users who lack nothing, with and without pets', async countryId => {
  // The city is sent empty on purpose: the check below wants at least one character, so a blank
  // must be filled in.
  const without = await generate({ country_id: countryId, first_name: 'Uma', city: '' })
  expect(await userOf(without)).toMatchObject({
    countryId,
    firstName: 'Uma',
    city: expect.stringMatching(/./) as string,
  })
  expect(await listOf('/api/v2/animals', without)).toEqual([])

  const withPets = await prepare(`countryId=${countryId}`)
  expect(await userOf(withPets)).toMatchObject({ countryId, firstName: expect.stringMatching(/./) as string })
  // Users made this way come with appointments as well as pets.
  expect(await listOf('/api/v2/appointments', withPets)).not.toEqual([])
})

test('a user is insured as asked, or has only just signed up', async () => {
  const insured = await listOf('/api/v2/animals', await prepare('countryId=840&animalsInsuredBy=226'))
  expect(insured).not.toEqual([])
  // The loop would pass on an empty list, which is why the list is checked first.
  for (const pet of insured) expect(pet).toMatchObject({ insuranceCompany: { name: 'Grelland' } })

  // Not onboarded means that name and phone are still empty and no pets exist.
  const newcomer = await prepare('countryId=826&onboarded=false')
  expect(await userOf(newcomer)).toMatchObject({ firstName: '', phone: '' })
  expect(await listOf('/api/v2/animals', newcomer)).toEqual([])
})

test('a pet is made for whoever asks, with what was typed', async () => {
  const { token } = await createOwner({ withPets: false })
  // Signs in as the new owner unless another token is given.
  const make = (animal: object, as = token) =>
    ask('/api/v2/developer/generate-animal', { method: 'POST', token: as, body: { animal } })
  expect((await make({})).status).toBe(200)
  expect((await make({ name: 'Rex', type_id: '3', birthdate: '' })).status).toBe(200)
  // Both pets must be there, in this order. `{}` accepts whatever was generated for the empty
  // request, and type `'3'` has to come out as a rabbit.
  expect(await listOf('/api/v2/animals', token)).toMatchObject([{}, { name: 'Rex', animalType: { key: 'rabbit' } }])
  // The same owner can't have a second pet named Rex.
  expect((await make({ name: 'Rex' })).status).toBe(409)
  expect((await make({}, 'nobody')).status).toBe(401)
})

test('the vets find time for whoever asks', async () => {
  const { token } = await createOwner()
  // The window runs from now to 48 hours ahead.
  const [fromDateTime = '', toDateTime = ''] = [0, 2].map(days =>
    new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString(),
  )
  const query = new URLSearchParams({ fromDateTime, toDateTime, countryId: '826', serviceId: '1', animalTypeId: '1' })
  const getTimes = () => listOf(`/api/v2/slots?${query}`, token)
  // Takes the free times away first. The empty list that follows proves that any times found at
  // the end come from the seeding.
  await ask('/clinic/times', { method: 'POST', body: { what: 'all', key: token } })
  expect(await getTimes()).toEqual([])
  expect((await ask('/api/v2/developer/seed-availability', { token })).status).toBe(200)
  expect(await getTimes()).not.toEqual([])
})
