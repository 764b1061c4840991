import { Hono } from 'hono'
import { fitsKey } from './key'

const settings: { values: Record<string, string>; key?: string }[] = []

/** An empty text takes a value back. */
export const setRemoteConfig = (values: Record<string, string>, key?: string) => void settings.push({ values, key })

/** The experiments' values; where the clinic set none, the application keeps its own. */
export const remoteConfigRoutes = new Hono().get('/', async context => {
  let found: Record<string, string> = {}
  for (const { values, key } of settings) if (await fitsKey(key, context)) found = { ...found, ...values }
  return context.json(Object.fromEntries(Object.entries(found).filter(([, value]) => value !== '')))
})
