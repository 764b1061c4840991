/*
 * Lists the owners and creates new ones, with pets if wanted. A creation reads the body with the
 * readers below, fills in a name and an address where none were sent, then adds the animals and
 * answers with a token and the user.
 */
import { Hono } from 'hono'
import { addAnimal, animalFields } from '../animals/animals'
import { animalTypes } from '../animals/animal-types'
import { addPetsAndAppointments } from '../demonstration'
import { flag, listOf, oneOf, readBody, readFields, text, wholeNumber } from '../fields'
import { createOwner } from '../owners'
import { nextId, owners } from '../records'
import { issueToken } from '../tokens'
import { userFields } from '../user'

/**
 * Accepts the keys of known animal types alone. The insurer is a plain name here and becomes a
 * company when the animal is added.
 */
const newAnimal = {
  ...animalFields,
  type: oneOf(animalTypes.map(({ key }) => key)),
  insurer: text(),
  policyNumber: text(),
}

const newOwner = {
  ...userFields,
  email: text(),
  phone: text(),
  password: text(),
  /** Pets like those of the demonstration owner, with their appointments. */
  withPets: flag,
  animals: listOf(animal => readFields(animal, newAnimal, ['name'])),
  /** 0 gives a token that has already expired. */
  expiresInSeconds: wholeNumber(),
}

export const clinicOwnerRoutes = new Hono()
  // One for each address: the demonstration owner has an account in every market.
  .get('/', context => {
    // When several accounts share an address, the map keeps the last one.
    const byEmail = new Map(owners.map(({ user }) => [user.email, user]))
    return context.json([...byEmail.values()].filter(({ email }) => email !== ''))
  })
  .post('/', async context => {
    const sent = readFields(await readBody(context), newOwner)
    // The password goes to `createOwner` separately, and the pets and the token's lifetime are
    // dealt with below, so `user` holds just the fields of the account.
    const { password, withPets, animals = [], expiresInSeconds, ...user } = sent
    const names = { firstName: 'Kim', lastName: 'Field' }
    const owner = createOwner({ ...names, email: `owner-${nextId()}@example.com`, ...user }, { password })
    if (withPets) addPetsAndAppointments(owner)
    // An animal is a dog unless its own type follows in the spread. An insurer "Acme" becomes a
    // company of that name with a new id and an active integration; without one the company is
    // null.
    for (const { insurer, ...animal } of animals)
      addAnimal(owner, {
        type: 'dog',
        ...animal,
        insuranceCompany: insurer ? { id: nextId(), name: insurer, hasActiveIntegration: true } : null,
      })
    return context.json({ token: await issueToken(owner.user.uuid, { expiresInSeconds }), user: owner.user }, 201)
  })
