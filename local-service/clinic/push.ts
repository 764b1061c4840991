/*
 * Takes notifications and links by POST and hands them to the application's open pages. Both
 * routes split the body into what is sent and whom it is for; `deliver` then turns the receiver
 * into push tokens and answers with what `sendToPages` reports.
 */
import { Hono } from 'hono'
import { readBody, readFields, text, textRecord } from '../fields'
import { sendToPages, type Sent } from '../push'
import { notFound } from '../refusal'
import { findOwners } from './key'

const receiver = { to: text(5000), pushToken: text(5000) }

/** To the pages of one owner, of one push token, or to every open page. */
const deliver = async (sent: Sent, { to, pushToken }: { to?: string; pushToken?: string }) => {
  // `to` counts before `pushToken`, which is looked at only when `to` is missing.
  if (to === undefined) return { reached: sendToPages(sent, pushToken === undefined ? undefined : [pushToken]) }
  const owners = await findOwners(to)
  if (owners.length === 0) throw notFound('owner')
  // An owner may have several tokens. One who has none gives an empty list, not the undefined that
  // stands for every page.
  const tokens = owners.flatMap(({ pushTokens }) => pushTokens.map(({ token }) => token))
  return { reached: sendToPages(sent, tokens) }
}

const notification = (value: unknown) => readFields(value, { title: text(), body: text() })

/** What reaches the application from outside. */
export const clinicPushRoutes = new Hono()
  .post('/push', async context => {
    const readers = { ...receiver, notification, data: textRecord }
    const { notification: shown, data, ...rest } = readFields(await readBody(context), readers)
    return context.json(await deliver({ message: { notification: shown, data } }, rest))
  })
  .post('/link', async context => {
    const { link, ...rest } = readFields(await readBody(context), { ...receiver, link: text(2000, /./) }, ['link'])
    return context.json(await deliver({ link }, rest))
  })
