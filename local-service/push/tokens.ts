import { Hono } from 'hono'
import { oneOf, readBody, readFields, text } from '../fields'
import { signedIn, type SignedIn, owners } from '../owners'

export const pushTokenRoutes = new Hono<SignedIn>().use(signedIn).put('/', async context => {
  const readers = {
    token: text(5000, /./),
    tokenType: oneOf(['push', 'voip'] as const),
    bundleId: text(),
    version: text(),
    device: text(),
  }
  const { token, tokenType } = readFields(await readBody(context), readers, ['token', 'tokenType'])
  // A device has one owner at a time: who signed in there before gets nothing more on it.
  for (const owner of owners) owner.pushTokens = owner.pushTokens.filter(known => known.token !== token)
  context.get('owner').pushTokens.push({ token, tokenType })
  return context.json({ data: null })
})
