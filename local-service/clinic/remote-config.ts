import { Hono } from 'hono'
import { readBody, readFields, text, textRecord } from '../fields'
import { fitsKey } from './key'

/** An empty text takes a value back. */
const settings: { values: Record<string, string>; key?: string }[] = []

/** The experiments' values; where the clinic set none, the application keeps its own. */
export const remoteConfigRoutes = new Hono()
  .get('/', async context => {
    let found: Record<string, string> = {}
    for (const { values, key } of settings) if (await fitsKey(key, context)) found = { ...found, ...values }
    return context.json(Object.fromEntries(Object.entries(found).filter(([, value]) => value !== '')))
  })
  .post('/', async context => {
    settings.push(readFields(await readBody(context), { values: textRecord, key: text(5000) }, ['values']))
    return context.body(null, 204)
  })
