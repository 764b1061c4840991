/*
 * Lets the clinic page send push messages and links to open pages of the application, or start the
 * application with one. Both operations share the same receiver fields and the same choice:
 * starting returns an address to open, while sending goes through deliver and reports how many
 * pages were reached.
 */
import type { Context } from 'hono'
import { findOwners } from '../clinic/key'
import { operation, ownerField, required, sent, textField, tickField, type ClinicSection } from '../clinic/section'
import { runningEdition } from '../editions'
import { readFields, text, textRecord } from '../fields'
import { notFound } from '../refusal'
import { sendToPages, type Sent } from './pages'

/** To the pages of one owner, of one push token, or to every open page. */
const deliver = async (sent: Sent, { to, pushToken }: { to?: string; pushToken?: string }) => {
  // A named owner takes precedence; the push token counts only when no owner is given. Undefined
  // instead of a list is what addresses every page.
  if (to === undefined) return { reached: sendToPages(sent, pushToken === undefined ? undefined : [pushToken]) }
  const owners = await findOwners(to)
  if (owners.length === 0) throw notFound('owner')
  // Owners without push tokens lead to an empty list, which must not turn into undefined, or the
  // message would go to everyone.
  const tokens = owners.flatMap(({ pushTokens }) => pushTokens.map(({ token }) => token))
  return { reached: sendToPages(sent, tokens) }
}

const notification = (value: unknown) => readFields(value, { title: text(), body: text() })

const receiver = { to: ownerField('To', { placeholder: 'every open page' }), pushToken: sent(text(5000)) }

const startsField = tickField('Start the application by it')

/** The application's page listens ten ports below. */
const startBy = (context: Context, name: string, value: string) => {
  const page = new URL('/', context.req.url)
  page.port = String(Number(page.port) - 10)
  // Setting the parameter this way also encodes it, so JSON with quotes and ampersands survives in
  // the address.
  page.searchParams.set(name, value)
  return { open: page.href }
}

const say = ({ reached }: { reached: number }) => ({
  reached,
  note: reached === 1 ? 'Reached one page.' : `Reached ${reached} pages.`,
})

const home = `${runningEdition.APP_SCHEME}home`

/** What reaches the application from outside. */
export const pushSections: ClinicSection[] = [
  {
    title: 'Send a push message',
    hint: 'Its notification opens the link when it is pressed.',
    operations: [
      operation({
        name: 'push',
        label: 'Send',
        fields: {
          title: textField('Title', { value: 'Your vet is ready' }),
          body: textField('Text', { value: 'Dr Okafor will call you in five minutes.' }),
          opens: textField('Link', { value: home }),
          ...receiver,
          starts: startsField,
          notification: sent(notification),
          data: sent(textRecord),
        },
        // What remains in `to` is the receiver, an owner or a push token. It plays no part when
        // the application is started.
        run: async ({ title, body, opens, starts, notification: shown, data, ...to }, context) => {
          // A notification or data sent directly replaces what the text fields would give. Without
          // either data or a link the message carries an empty object.
          const message = { notification: shown ?? { title, body }, data: data ?? (opens ? { link: opens } : {}) }
          return starts ? startBy(context, 'message', JSON.stringify(message)) : say(await deliver({ message }, to))
        },
      }),
    ],
  },
  {
    title: 'Open a link',
    hint: 'As if the owner had pressed it in an email.',
    operations: [
      operation({
        name: 'link',
        label: 'Open',
        fields: { link: required(textField('Link', { value: home })), ...receiver, starts: startsField },
        // Unlike a push message, the link goes out bare, with no notification to press first.
        run: async ({ link, starts, ...to }, context) =>
          starts ? startBy(context, 'link', link) : say(await deliver({ link }, to)),
      }),
    ],
  },
]
