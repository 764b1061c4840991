/*
 * Keeps a list of failures in memory and applies them to the requests that they fit. The section's
 * operations add to the list and take from it, while its rows show what is still going on. For
 * each request the middleware takes the first failure that fits method, path and key, which also
 * counts down its remaining times. Some kinds answer in place of the handlers, "slow" just delays
 * them, and the update kinds add a header to what they answered. The middleware must therefore run
 * ahead of the routes that are to fail.
 */
import { setTimeout as sleep } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import type { Context, MiddlewareHandler } from 'hono'
import { flag, text, wholeNumber } from '../fields'
import { Refusal } from '../refusal'
import { nextId } from '../tables'
import { fitsKey } from './key'
import {
  choiceField,
  numberField,
  operation,
  ownerField,
  required,
  sent,
  textField,
  type ClinicSection,
} from './section'

const kinds = [
  ['offline', 'No connection'],
  ['slow', 'Slow answers'],
  ['401', 'Signed out (401)'],
  ['422', 'Refused (422)'],
  ['500', 'Service down (500)'],
  ['broken', 'Broken answer'],
  ['update', 'Update needed'],
  ['update-soft', 'Update offered'],
] as const

interface Failure {
  id: number
  kind: (typeof kinds)[number][0]
  path?: string
  method?: string
  /**
   * Requests still to fail, counted down in place. Left out or 0, the failure lasts until somebody
   * ends it.
   */
  times?: number
  key?: string
  seconds?: number
  resetsToHome?: boolean
}

/**
 * Ending a failure replaces this array instead of changing it. A loop that is waiting in
 * `takeFailure` goes on over the old array and has to look here to see what still holds.
 */
let failures: Failure[] = []

export const failureSection: ClinicSection = {
  title: 'Make requests fail',
  hint: 'Until you end it, or for a number of requests.',
  operations: [
    operation({
      name: 'failures',
      label: 'Start',
      fields: {
        kind: required(choiceField('What happens', kinds)),
        /** "/api/v2/user" is that path alone, "/api/v2/*" all that begin so. Without one every path fails. */
        path: textField('Path', { placeholder: 'all, or /api/v2/user, or /api/v2/*' }),
        method: sent(text()),
        times: numberField('Number of requests', { placeholder: 'until I end it' }),
        key: ownerField('Only for'),
        /** For "slow". */
        seconds: sent(wholeNumber(1, 600)),
        /** For "update-soft": "Update later" leads to the Home tab. */
        resetsToHome: sent(flag),
      },
      run: sentFailure => {
        // The id goes back in the answer, so a test can end exactly this failure.
        const failure = { id: nextId(), ...sentFailure }
        failures.push(failure)
        return { ...failure, note: 'Started.' }
      },
    }),
    // One of them, those of a key, or all.
    operation({
      name: 'end-failures',
      label: 'End',
      isForRows: true,
      fields: { id: sent(wholeNumber()), key: sent(text(5000)) },
      run: ended => endFailures(ended),
    }),
  ],
  rows: () =>
    failures.toReversed().map(({ id, kind, path = 'All paths', times, key }) => ({
      title: kinds.find(([known]) => known === kind)?.[1] ?? kind,
      detail: [path, times && `${times} more`, key && `only ${key.slice(0, 40)}`].filter(Boolean).join(' · '),
      buttons: [{ operation: 'end-failures', values: { id } }],
    })),
}

const endFailures = ({ id, key }: { id?: number; key?: string }) => {
  // An id counts before a key. With neither, nothing is kept, so an empty body ends all failures.
  failures = failures.filter(failure => (id ? failure.id !== id : key ? failure.key !== key : false))
}

const fitsPath = ({ path, method }: Failure, context: Context) =>
  (!method || method.toUpperCase() === context.req.method) &&
  (!path || (path.endsWith('*') ? context.req.path.startsWith(path.slice(0, -1)) : context.req.path === path))

const takeFailure = async (context: Context) => {
  // The oldest fitting failure wins, and a later one for the same request waits until that has
  // ended.
  for (const failure of failures) {
    if (!fitsPath(failure, context) || !(await fitsKey(failure.key, context))) continue
    if (!failures.includes(failure)) continue // another request took it meanwhile
    // Nothing is awaited between the check above and this countdown, so two requests at once can't
    // both take the last time. With `times` 1 the count drops to 0 and the failure leaves the
    // list, yet this request still gets it.
    if (failure.times && --failure.times === 0) endFailures({ id: failure.id })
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
      // Five seconds unless told otherwise. Then the request goes on to its real handler, unless
      // the caller has given up meanwhile.
      await sleep((failure.seconds ?? 5) * 1000)
  }
  if (context.req.raw.signal.aborted) return context.body(null) // broken off on its way, it never arrives
  await next()
  // Set after the handlers have run, so the caller gets the real answer with the header added to
  // it.
  if (failure?.kind === 'update') context.header('Client-Force-Update', JSON.stringify(stores))
  if (failure?.kind === 'update-soft')
    context.header(
      'Client-Force-Update-Soft',
      JSON.stringify({ ...stores, action: failure.resetsToHome ? 'reset-to-home' : 'just-inform' }),
    )
}
