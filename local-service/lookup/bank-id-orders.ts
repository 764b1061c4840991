/*
 * Plays the part of BankID for owners who must identify themselves. A request without a reference
 * opens a pending order, and later requests with that reference fetch a changing code until the
 * clinic settles the order. The three clinic operations act on the same table, so the owner's next
 * request sees the outcome: the person's details, or a refusal.
 */
import { createHmac, randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { operation, required, sent, textField, type ClinicSection } from '../clinic/section'
import { readFields, text } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { notFound, Refusal } from '../refusal'
import { createTable } from '../tables'

interface Order {
  ownerId: number
  orderRef: string
  /**
   * An order begins as pending and leaves that state once, since change looks for pending orders
   * alone.
   */
  status: 'pending' | 'complete' | 'expired' | 'broken'
  startedAt: number
  /**
   * Set together with the status "complete", and absent before.
   */
  user?: { givenName: string; surname: string; personalNumber: string }
}

const orders = createTable<Order>()

/** The code changes each second, so that a picture of it is soon worth nothing. */
const codeOf = ({ orderRef, startedAt }: Order) => {
  // Whole seconds since the start: 2500 milliseconds give 2. The number is both readable in the
  // code and signed with the reference as key.
  const seconds = Math.floor((Date.now() - startedAt) / 1000)
  return `bankid.${orderRef}.${seconds}.${createHmac('sha256', orderRef).update(`${seconds}`).digest('hex')}`
}

/**
 * Expired and broken orders are told as errors with status 400, so a normal answer is either
 * complete with the user or pending with a code.
 */
const show = (order: Order) => {
  const { status, user } = order
  if (status === 'expired') throw new Refusal(400, 'ORDER_EXPIRED', 'QR Code expired')
  if (status === 'broken') throw new Refusal(400, 'ORDER_BROKEN', 'BankID refuses this order.')
  return status === 'complete' ? { status, user } : { status, code: codeOf(order) }
}

/** Without a reference an order starts; with one it is told how that order stands. */
export const bankIdOrderRoutes = new Hono<SignedIn>().use(signedIn).get('/', context => {
  const { orderRef } = readFields(context.req.query(), { orderRef: text() })
  const ownerId = context.get('owner').user.id
  if (orderRef === undefined) {
    const order: Order = { ownerId, orderRef: randomUUID(), status: 'pending', startedAt: Date.now() }
    // The first answer carries the reference but no code; the code comes when the caller asks
    // again with that reference.
    orders.push(order)
    return context.json({ status: order.status, orderRef: order.orderRef })
  }
  // The owner is compared too, so the order of another owner is answered like an unknown one.
  const order = orders.find(known => known.orderRef === orderRef && known.ownerId === ownerId)
  if (!order) throw notFound('order')
  return context.json(show(order))
})

const order = required(sent(text()))

/**
 * Settles an open order. One that is complete, expired or broken isn't found here, so a second
 * press of a button gets a 404 and can't overwrite the first outcome.
 */
const change = (orderRef: string, changes: Partial<Order>) => {
  const found = orders.find(known => known.orderRef === orderRef && known.status === 'pending')
  if (!found) throw notFound('open order')
  Object.assign(found, changes)
}

export const bankIdSection: ClinicSection = {
  title: 'BankID',
  hint: 'In place of the policy holder, who scans the code that the application shows.',
  operations: [
    operation({
      name: 'identify',
      label: 'Identify',
      isForRows: true,
      fields: {
        orderRef: order,
        givenName: textField('First name', { value: 'Astrid' }),
        surname: textField('Last name', { value: 'Nyström' }),
        personalNumber: textField('Personal number', { value: '198804120128' }),
      },
      // The defaults repeat the values of the form for a request that leaves those fields out.
      run: ({ orderRef, givenName = 'Astrid', surname = 'Nyström', personalNumber = '198804120128' }) =>
        change(orderRef, { status: 'complete', user: { givenName, surname, personalNumber } }),
    }),
    operation({
      name: 'expire-order',
      label: 'Expire',
      isForRows: true,
      fields: { orderRef: order },
      run: ({ orderRef }) => change(orderRef, { status: 'expired' }),
    }),
    operation({
      name: 'break-order',
      label: 'Refuse',
      isForRows: true,
      fields: { orderRef: order },
      run: ({ orderRef }) => change(orderRef, { status: 'broken' }),
    }),
  ],
  // Settled orders drop out of the list. New orders are pushed at the end, so the reversal puts
  // the latest first.
  rows: () =>
    orders
      .filter(({ status }) => status === 'pending')
      .toReversed()
      .map(({ orderRef, ownerId }) => ({
        title: `Order ${orderRef.slice(0, 8)}`,
        ownerId,
        buttons: ['identify', 'expire-order', 'break-order'].map(name => ({ operation: name, values: { orderRef } })),
      })),
}
