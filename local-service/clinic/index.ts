import { readFileSync } from 'node:fs'
import { Hono } from 'hono'
import { animalTypes } from '../animals/animal-types'
import { addAnimal, animalFields } from '../animals/animals'
import { addPetsAndAppointments } from '../demonstration'
import { runningEdition } from '../editions'
import { flag, listOf, oneOf, readBody, readFields, text, wholeNumber } from '../fields'
import { createOwner, findOwner } from '../owners'
import { sendToPages, type Sent } from '../push'
import { nextId, owners } from '../records'
import { notFound } from '../refusal'
import { issueToken } from '../tokens'
import { userFields } from '../user'
import { confirmByEmail } from '../verification'
import { addFailure, endFailures, listFailures } from './failures'
import { listMessages } from './outbox'
import { remoteConfigRoutes, setRemoteConfig } from './remote-config'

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

const textRecord = (value: unknown) => {
  const entries = Object.entries(typeof value === 'object' ? { ...value } : {})
  return entries.every(([, entry]) => typeof entry === 'string')
    ? (Object.fromEntries(entries) as Record<string, string>)
    : undefined
}

const notification = (value: unknown) => readFields(value, { title: text(), body: text() })

/** To the pages of one owner, of one push token, or to every open page. */
const deliver = async (sent: Sent, { to, pushToken }: { to?: string; pushToken?: string }) => {
  const owner = to === undefined ? undefined : await findOwner(to)
  if (to !== undefined && !owner) throw notFound('owner')
  const tokens = owner?.pushTokens.map(({ token }) => token) ?? (pushToken === undefined ? undefined : [pushToken])
  return { reached: sendToPages(sent, tokens) }
}

const receiver = { to: text(5000), pushToken: text(5000) }

const page = readFileSync(`${__dirname}/page.html`, 'utf8')

/** Where a person, or a journey, plays the other side. */
export const clinicRoutes = new Hono()
  .get('/', context => context.html(page.replaceAll('{scheme}', runningEdition.APP_SCHEME)))
  .get('/owners', context => context.json(owners.map(({ user }) => user).filter(({ email }) => email !== '')))
  .post('/owners', async context => {
    const sent = readFields(await readBody(context), newOwner)
    const { password, withPets, animals = [], expiresInSeconds, ...user } = sent
    const names = { firstName: 'Kim', lastName: 'Field' }
    const owner = createOwner({ ...names, email: `owner-${nextId()}@example.com`, ...user }, { password })
    if (withPets) addPetsAndAppointments(owner)
    for (const { insurer, ...animal } of animals)
      addAnimal(owner, {
        type: 'dog',
        ...animal,
        insuranceCompany: insurer ? { id: nextId(), name: insurer, hasActiveIntegration: true } : null,
      })
    return context.json({ token: await issueToken(owner.user.uuid, { expiresInSeconds }), user: owner.user }, 201)
  })
  .post('/push', async context => {
    const readers = { ...receiver, notification, data: textRecord }
    const { notification: shown, data, ...rest } = readFields(await readBody(context), readers)
    return context.json(await deliver({ message: { notification: shown, data } }, rest))
  })
  .post('/link', async context => {
    const { link, ...rest } = readFields(await readBody(context), { ...receiver, link: text(2000, /./) }, ['link'])
    return context.json(await deliver({ link }, rest))
  })
  .get('/messages', context => context.json(listMessages(context.req.query('to'))))
  // Follows the link of an email.
  .post('/messages/confirm', async context => context.json(await confirmByEmail(context)))
  .route('/remote-config', remoteConfigRoutes)
  .post('/remote-config', async context => {
    const readers = { values: textRecord, key: text(5000) }
    const { values, key } = readFields(await readBody(context), readers, ['values'])
    setRemoteConfig(values, key)
    return context.body(null, 204)
  })
  .get('/failures', context => context.json(listFailures()))
  .post('/failures', async context => context.json(addFailure(await readBody(context)), 201))
  .delete('/failures', context => {
    endFailures(readFields(context.req.query(), { id: wholeNumber(), key: text(5000) }))
    return context.body(null, 204)
  })
