/*
 * Creates owners on request and answers with a token for each, so that a developer or a test can
 * go on as that owner. Both routes fill an owner from the known home of the country and invented
 * names; the first lays typed values over these, the second adds demonstration data or stops at a
 * bare newcomer.
 */
import { randomInt } from 'node:crypto'
import { Hono } from 'hono'
import { ownAnimalsOf } from '../animals/animals'
import { countryIds } from '../countries'
import { addDemonstration } from '../demonstration'
import { oneOf, readBody, readFields, text, wholeNumber } from '../fields'
import { homes } from '../homes'
import { createOwner, type User } from '../owners'
import { nextId } from '../tables'
import { issueToken } from '../tokens'
import { anyOf } from './any-of'
import { insuredBy } from './insured-by'
import { withoutEmpty } from './typed'

/** Typed ones arrive as text. */
const countryId = (value: unknown) => oneOf(countryIds)(Number(value))

const newEmail = () => `test-${nextId()}@example.com`

/** An owner who lacks nothing, but has no pet. */
const createAnyOwner = (countryId: number, language: string, user: Partial<User> = {}) => {
  const home = homes.find(known => known.countryId === countryId)
  // The last two characters give way to a number from 10 to 99, so +447400123456 may become
  // +447400123457. A country without a known home leaves the phone undefined.
  const phone = home?.phone.replace(/..$/, String(randomInt(10, 100)))
  const names = {
    firstName: anyOf(['Ada', 'Elif', 'Jonas', 'Maya', 'Noah', 'Sven']),
    lastName: anyOf(['Berg', 'Costa', 'Hughes', 'Lind', 'Okafor', 'Weber']),
  }
  // Later spreads win: typed values replace the home and the invented names, while countryId comes
  // last so that nothing can change it.
  return createOwner({ ...home, phone, email: newEmail(), ...names, ...user, countryId }, { language })
}

/** By the names under which a developer types them. */
const typedFields = {
  first_name: text(50),
  last_name: text(50),
  email: text(),
  mobile_phone: text(30),
  social_security_number: text(20),
  country_id: countryId,
  us_state_id: text(2),
  status: text(),
  timezone: text(),
  address: text(),
  city: text(),
  postal_code: text(20),
  language: text(5),
}

export const generatedUserRoutes = new Hono()
  .post('/developer/generate-user', async context => {
    const { language = '', ...typed } = readFields(withoutEmpty(await readBody(context)), typedFields, ['country_id'])
    const user = {
      firstName: typed.first_name,
      lastName: typed.last_name,
      email: typed.email,
      phone: typed.mobile_phone,
      usStateId: typed.us_state_id,
      timezone: typed.timezone,
      address: typed.address,
      city: typed.city,
      postalCode: typed.postal_code,
    }
    // A key that holds undefined would still overwrite the home's address or an invented name when
    // spread, so fields that were not typed are removed altogether.
    const given = Object.fromEntries(Object.entries(user).filter(([, value]) => value !== undefined))
    const owner = createAnyOwner(typed.country_id, language, given)
    owner.personalNumber = typed.social_security_number
    return context.json({ token: await issueToken(owner.user.uuid) })
  })
  /** With pets, appointments and all that owners collect; or one who has just signed up, and is still without a name. */
  .get('/e2e/prepare', async context => {
    const readers = {
      countryId,
      uniqueIdentifier: text(),
      language: text(5),
      animalsInsuredBy: wholeNumber(),
      onboarded: oneOf(['true', 'false']),
    }
    // Empty parameters are not dropped here: an empty animalsInsuredBy is refused, while an empty
    // language passes as text.
    const wanted = readFields(context.req.query(), readers, ['countryId', 'uniqueIdentifier'])
    const { language = '', animalsInsuredBy, onboarded } = wanted
    // The reader keeps the text, and "false" as text is truthy, hence the comparison.
    if (onboarded === 'false') {
      const newcomer = createOwner({ countryId: wanted.countryId, email: newEmail() }, { language })
      return context.json({ token: await issueToken(newcomer.user.uuid) })
    }
    const owner = createAnyOwner(wanted.countryId, language)
    // This must come before the insurance, since the loop below changes the animals that the owner
    // has by then.
    addDemonstration(owner)
    // Zero is looked up like other ids and only an absent parameter skips this. insuredBy runs
    // once for each animal, so each gets a policy number of its own.
    if (animalsInsuredBy !== undefined)
      for (const animal of ownAnimalsOf(owner)) Object.assign(animal, insuredBy(animalsInsuredBy))
    return context.json({ token: await issueToken(owner.user.uuid) })
  })
