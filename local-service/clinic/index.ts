/*
 * Serves the clinic page and what it works with: its files, the messages, the sections with their
 * rows, and a POST address for each operation. The sections come from the modules here and from
 * the features, and their operations are gathered in one map by name. The same description of an
 * operation's fields thus draws its form on the page and checks what is sent to it.
 */
import { readFileSync } from 'node:fs'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { countries } from '../countries'
import { features } from '../features'
import { readBody, readFields, text } from '../fields'
import { listMessages } from '../outbox'
import { owners } from '../owners'
import { notFound } from '../refusal'
import { experimentSection } from './experiments'
import { failureSection } from './failures'
import { findOwners } from './key'
import { messageSection } from './messages'
import { newOwnerSection } from './new-owner'

const sections = [
  messageSection,
  ...features.flatMap(({ clinic = [] }) => clinic),
  failureSection,
  newOwnerSection,
  experimentSection,
]

/**
 * The name is also the last part of the address, so it has to be unique across all sections: of
 * two equal names the map keeps the later one.
 */
const operations = new Map(sections.flatMap(section => section.operations.map(known => [known.name, known] as const)))

const mostRows = 8

/** The demonstration owner has an account in every market. */
const nameOwner = (ownerId?: number) => {
  const user = owners.find(owner => owner.user.id === ownerId)?.user
  return user && `${user.displayName}, ${countries.find(({ id }) => id === user.countryId)?.name}`
}

/** Where a person, or a journey, plays the other side. */
export const clinicRoutes = new Hono()
  // Read anew each time: who works on the page only reloads it.
  .get('/', context => context.html(readFileSync(`${__dirname}/page.html`, 'utf8')))
  .get('/:file{page\\.(css|js)}', serveStatic({ root: 'local-service' }))
  .get('/messages', context => context.json(listMessages(context.req.query('to'))))
  .get('/sections', async context => {
    const { owner } = readFields(context.req.query(), { owner: text(5000) })
    // Undefined means that no owner was asked for and everything is shown. A key that nobody has
    // gives an empty list instead, which leaves just the rows that belong to no owner.
    const shown = owner ? (await findOwners(owner)).map(({ user }) => user.id) : undefined
    const isShown = (ownerId?: number) => !shown || ownerId === undefined || shown.includes(ownerId)
    // One for each address: the demonstration owner has an account in every market.
    const byEmail = new Map(owners.map(({ user }) => [user.email, user.displayName]))
    // Functions such as `run` and a field's `read` vanish in JSON, so the page gets the mere
    // description. A section without `rows` stays without them, which the page tells apart from an
    // empty list.
    return context.json({
      owners: [...byEmail].filter(([email]) => email !== '').map(([email, name]) => ({ email, name })),
      sections: sections.map(({ rows, ...section }) => ({
        ...section,
        rows: rows?.()
          .filter(({ ownerId }) => isShown(ownerId))
          .slice(0, mostRows)
          .map(row => ({ ...row, detail: [row.detail, nameOwner(row.ownerId)].filter(Boolean).join(' · ') })),
      })),
    })
  })
  .post('/:operation', async context => {
    const wanted = operations.get(context.req.param('operation'))
    if (!wanted) throw notFound('operation')
    // `readFields` wants a reader for each name, so { key: { read, isRequired, label } } becomes {
    // key: read }, and the required names are gathered separately.
    const readers = Object.fromEntries(Object.entries(wanted.fields).map(([name, { read }]) => [name, read]))
    const needed = Object.keys(readers).filter(name => wanted.fields[name]?.isRequired)
    const values = readFields(await readBody(context), readers, needed)
    // The map has lost which values belong to which operation, hence the cast; they have just
    // passed this operation's own readers. An operation that returns nothing, like "end-failures",
    // answers {}.
    return context.json((await wanted.run(values as never, context)) ?? {})
  })
