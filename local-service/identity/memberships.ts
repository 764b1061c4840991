/*
 * Keeps the memberships of owners in one table and turns the valid ones into reductions on a
 * service's price. Signed-in owners list, add and delete their own through the routes, and a code
 * has to match its organisation before a membership is stored. Whether one has expired is worked
 * out from its date at each reading, so nothing needs to run when that date passes. The clinic's
 * operation and the helper for new owners use the same table, so what they change shows in the
 * routes and the reductions.
 */
import { Hono, type Context } from 'hono'
import { appointments } from '../appointments/records'
import { findOwners } from '../clinic/key'
import { operation, ownerField, required, type ClinicSection } from '../clinic/section'
import { runningEdition } from '../editions'
import { belonging } from '../feature'
import { listOf, pathNumber, readBody, readFields, text, wholeNumber } from '../fields'
import { wordsFor } from '../languages'
import { signedIn, type Owner, type SignedIn } from '../owners'
import { notFound, Refusal } from '../refusal'
import type { Reduction } from '../services/prices'
import { createTable, nextId } from '../tables'
import { organisations, showOrganisation, type Organisation } from './organisations'

interface Membership {
  id: number
  ownerId: number
  /**
   * The entry of `organisations` itself, not a copy: the check for duplicates compares by
   * identity.
   */
  organisation: Organisation
  identifier: string
  expiresAt: Date
}

const DAY_MS = 86_400_000

const memberships = createTable<Membership>()

const membershipsOf = ({ user }: Owner) => memberships.filter(({ ownerId }) => ownerId === user.id)

/**
 * A membership that expires at this very millisecond still counts as active.
 */
const isExpired = ({ expiresAt }: Membership) => expiresAt.getTime() < Date.now()

/**
 * `status` is derived here and stored nowhere, so moving `expiresAt` is enough to change it.
 */
const showMembership = (membership: Membership, context: Context) => {
  const { id, organisation, identifier, expiresAt } = membership
  const partner = showOrganisation(organisation, context)
  return {
    id,
    partnerId: partner.id,
    partner,
    status: isExpired(membership) ? 'expired' : 'active',
    identifier,
    title: partner.translations.title,
    description: partner.description,
    logoUrl: partner.logoUrl,
    membershipIdentifier: null,
    rollingExpiryDate: expiresAt.toISOString().slice(0, 10),
  }
}

/**
 * Checks nothing itself. The POST route tests the code and looks for duplicates first, and
 * `newMemberships` walks the organisations, not the codes, so a code given twice still makes one
 * membership.
 */
const addMembership = (owner: Owner, organisation: Organisation, identifier: string) => {
  const expiresAt = new Date(Date.now() + 365 * DAY_MS)
  const membership = { id: nextId(), ownerId: owner.user.id, organisation, identifier, expiresAt }
  memberships.push(membership)
  return membership
}

const YEAR_MS = 365 * DAY_MS

/**
 * Counts over the 365 days up to now, not a calendar year, and by when the appointment was
 * created. Appointments in another status than these three use nothing up. With `maxPerYear` 4,
 * three counted appointments give 3 < 4 and a share of 1, so the next is free; at four the share
 * is 0 and the reduction is filtered out.
 */
const countThisYear = ({ user }: Owner, wantedId: number) =>
  appointments.filter(
    ({ ownerId, serviceId, status, createdAt }) =>
      ownerId === user.id &&
      serviceId === wantedId &&
      ['booked', 'queued', 'ended'].includes(status) &&
      Date.parse(createdAt) > Date.now() - YEAR_MS,
  ).length

/** What the owner's organisations pay of a service: a share of it, or all of so many consultations a year. */
export const memberReductions = (owner: Owner, serviceId: number, language: string): Reduction[] =>
  membershipsOf(owner)
    .filter(membership => !isExpired(membership))
    .flatMap(({ organisation }) =>
      organisation.discounts
        .filter(discount => discount.serviceId === serviceId)
        .map(({ percentage, maxPerYear = 0 }) => ({
          type: 'membership',
          description: wordsFor(organisation.words, language).title,
          share: percentage ? percentage / 100 : Number(countThisYear(owner, serviceId) < maxPerYear),
        })),
    )
    .filter(({ share }) => share > 0)

const isSameCode = (one: string, other: string) => one.toUpperCase() === other.toUpperCase()

/** Beside the insurers, which have the same address: `type` tells them apart. */
export const membershipRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/', async (context, next) => {
    // Requests for another type go on to the next handler for this address.
    if (context.req.query('type') !== 'membership') return next()
    // The query is text, hence '124' in quotes. A missing country counts as Canada, and any other
    // gets an empty list, not a refusal.
    const isHere = ['124', undefined].includes(context.req.query('countryId'))
    return context.json({ partners: isHere ? organisations.map(known => showOrganisation(known, context)) : [] })
  })
  .get('/single/:id', context => {
    // Hidden organisations are found here and in the list above too; the answer just carries the
    // flag that says so.
    const organisation = organisations.find(({ id }) => id === pathNumber(context, 'id'))
    if (!organisation) throw notFound('organisation')
    return context.json({ data: showOrganisation(organisation, context) })
  })
  .get('/membership', context => {
    const wantsAll = context.req.query('include_non_active') === '1'
    const shown = membershipsOf(context.get('owner')).filter(membership => wantsAll || !isExpired(membership))
    // An owner whose memberships have all expired gets this 404 as well, unless the request asks
    // for the non-active ones.
    if (shown.length === 0) throw notFound('membership')
    return context.json({ data: shown.map(membership => showMembership(membership, context)) })
  })
  .post('/membership', async context => {
    const readers = { identifier: text(100, /^\S+$/), partner_id: wholeNumber() }
    const { identifier, partner_id } = readFields(await readBody(context), readers, ['identifier', 'partner_id'])
    const organisation = organisations.find(({ id }) => id === partner_id)
    // An unknown organisation and a wrong code get the same answer.
    if (!organisation || !isSameCode(organisation.code, identifier))
      throw new Refusal(422, 'MEMBERSHIP_CODE_INVALID', 'The organisation does not know this code.')
    const owner = context.get('owner')
    // Expired memberships count here too, so an owner has to delete the old one before adding the
    // organisation again.
    if (membershipsOf(owner).some(own => own.organisation === organisation))
      throw new Refusal(409, 'MEMBERSHIP_EXISTS', 'You have this membership already.')
    return context.json({ data: showMembership(addMembership(owner, organisation, identifier), context) }, 201)
  })
  .delete('/membership', async context => {
    const readers = { membership_id: wholeNumber() }
    const { membership_id } = readFields(await readBody(context), readers, ['membership_id'])
    // Searches the owner's own memberships, so the id of somebody else's gives 404 and leaves the
    // table as it was.
    const own = membershipsOf(context.get('owner')).find(({ id }) => id === membership_id)
    if (!own) throw notFound('membership')
    // `own` is the very object in the table, which is why `indexOf` finds it. With a copy it would
    // give -1, and `splice` would remove the last membership instead.
    memberships.splice(memberships.indexOf(own), 1)
    return context.json({ data: null })
  })

/** By the codes of the organisations: `createOwner({ memberships: ['PAWS-4821'] })`. */
export const newMemberships = belonging(listOf(text()), (owner, codes) =>
  organisations
    .filter(({ code }) => codes.includes(code))
    .map(organisation => addMembership(owner, organisation, organisation.code)),
)

export const membershipSection: ClinicSection = {
  title: 'Memberships',
  hint: 'For owners in Canada. Each organisation takes the code beside its name.',
  operations: [
    operation({
      name: 'expire-memberships',
      label: 'Let them expire',
      fields: { owner: required(ownerField('Owner', { placeholder: 'E-mail address' })) },
      run: async ({ owner }) => {
        const found = (await findOwners(owner)).flatMap(membershipsOf)
        if (found.length === 0) throw notFound('membership')
        // A day back puts the date clearly before now for `isExpired`. This writes to the stored
        // objects, and those that had expired already are simply dated anew.
        for (const membership of found) membership.expiresAt = new Date(Date.now() - DAY_MS)
        return { note: 'The owner’s memberships have expired.' }
      },
    }),
  ],
  rows: () =>
    organisations.map(({ id, words, code }) => ({
      title: words.en.title,
      code,
      buttons: [
        {
          operation: 'link',
          label: 'Open its link',
          values: { link: `${runningEdition.APP_SCHEME}add-membership/${id}` },
        },
      ],
    })),
}
