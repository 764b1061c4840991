/*
 * Keeps a table of owners with a subscription, which the clinic operation switches on or off and
 * the route shows to the signed-in owner. An owner without a row gets a 404, and the end date is
 * worked out from the start on the way out.
 */
import { Hono } from 'hono'
import { findOwners } from '../clinic/key'
import { operation, ownerField, required, type ClinicSection } from '../clinic/section'
import { signedIn, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { createTable } from '../tables'

const subscriptions = createTable<{ ownerId: number; createdAt: Date }>()

/**
 * The inner copy is needed because setFullYear changes a date in place, and would move the stored
 * start. A start on 29 February 2024 ends on 1 March 2025.
 */
const endOf = (createdAt: Date) => new Date(new Date(createdAt).setFullYear(createdAt.getFullYear() + 1))

export const subscriptionRoutes = new Hono<SignedIn>().use(signedIn).get('/', context => {
  const own = subscriptions.find(({ ownerId }) => ownerId === context.get('owner').user.id)
  if (!own) throw notFound('subscription')
  return context.json({
    data: {
      subscriptionPlan: { recurringIntervalCount: 12, price: 228, currency: { currencyCode: 'USD' } },
      createdAt: own.createdAt,
      endsAt: endOf(own.createdAt),
    },
  })
})

export const subscriptionSection: ClinicSection = {
  title: 'Subscriptions',
  hint: 'For owners in the United States.',
  operations: [
    operation({
      name: 'subscription',
      label: 'Give or take',
      fields: { owner: required(ownerField('Owner', { placeholder: 'E-mail address' })) },
      run: async ({ owner }) => {
        const [found] = await findOwners(owner)
        if (!found) throw notFound('owner')
        const ownerId = found.user.id
        // No await stands between this search and the change, so an owner can't get two rows.
        const position = subscriptions.findIndex(own => own.ownerId === ownerId)
        if (position >= 0) subscriptions.splice(position, 1)
        else subscriptions.push({ ownerId, createdAt: new Date() })
        return { note: position >= 0 ? 'The owner has no subscription now.' : 'The owner has a subscription now.' }
      },
    }),
  ],
}
