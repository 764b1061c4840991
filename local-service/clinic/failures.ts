import { setTimeout as sleep } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import { Hono, type Context, type MiddlewareHandler } from 'hono'
import { flag, oneOf, readBody, readFields, text, wholeNumber } from '../fields'
import { nextId } from '../records'
import { Refusal } from '../refusal'
import { fitsKey } from './key'

const readers = {
  kind: oneOf(['offline', 'slow', '401', '422', '500', 'broken', 'update', 'update-soft'] as const),
  /** "/api/v2/user" is that path alone, "/api/v2/*" all that begin so. Without one every path fails. */
  path: text(),
  method: text(),
  /** Ends by itself after so many requests. */
  times: wholeNumber(1),
  key: text(5000),
  /** For "slow". */
  seconds: wholeNumber(1, 600),
  /** For "update-soft": "Update later" leads to the Home tab. */
  resetsToHome: flag,
}

type Failure = { id: number } & ReturnType<typeof readFields<typeof readers, 'kind'>>

let failures: Failure[] = []

/** Ends one failure, those of a key, or all. */
const endFailures = ({ id, key }: { id?: number; key?: string }) => {
  failures = failures.filter(failure => (id ? failure.id !== id : key ? failure.key !== key : false))
}

export const failureRoutes = new Hono()
  .get('/', context => context.json(failures))
  .post('/', async context => {
    const failure = { id: nextId(), ...readFields(await readBody(context), readers, ['kind']) }
    failures.push(failure)
    return context.json(failure, 201)
  })
  .delete('/', context => {
    endFailures(readFields(context.req.query(), { id: wholeNumber(), key: text(5000) }))
    return context.body(null, 204)
  })

const fitsPath = ({ path, method }: Failure, context: Context) =>
  (!method || method.toUpperCase() === context.req.method) &&
  (!path || (path.endsWith('*') ? context.req.path.startsWith(path.slice(0, -1)) : context.req.path === path))

const takeFailure = async (context: Context) => {
  for (const failure of failures) {
    if (!fitsPath(failure, context) || !(await fitsKey(failure.key, context))) continue
    if (!failures.includes(failure)) continue // another request took it meanwhile
    if (failure.times !== undefined && --failure.times === 0) endFailures({ id: failure.id })
    return failure
  }
}

const stores = {
  android: 'https://play.google.com/store/apps/details?id=com.example.quilmar',
  ios: 'https://apps.apple.com/app/id0000000000',
}

/** Lets requests fail as the clinic page says. What the clinic page itself needs always works. */
export const failWhenAsked: MiddlewareHandler<{ Bindings: HttpBindings }> = async (context, next) => {
  const failure = await takeFailure(context)
  switch (failure?.kind) {
    case 'offline':
      // A browser that only loses its connection quietly asks once more. Words that are no HTTP it can't forgive.
      context.env.incoming.socket.end('no answer')
      return context.body(null)
    case '401':
      throw new Refusal(401, 'UNAUTHENTICATED', 'Please sign in again.')
    case '422':
      throw new Refusal(422, 'VALIDATION_FAILED', 'The service does not accept this.')
    case '500':
      throw new Refusal(500, 'INTERNAL_ERROR', 'Something went wrong.')
    case 'broken':
      return context.body('{"data": [{"id":', 200, { 'Content-Type': 'application/json' })
    case 'slow':
      await sleep((failure.seconds ?? 5) * 1000)
  }
  await next()
  if (failure?.kind === 'update') context.header('Client-Force-Update', JSON.stringify(stores))
  if (failure?.kind === 'update-soft')
    context.header(
      'Client-Force-Update-Soft',
      JSON.stringify({ ...stores, action: failure.resetsToHome ? 'reset-to-home' : 'just-inform' }),
    )
}
