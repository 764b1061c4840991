import type { Context } from 'hono'
import { Refusal } from './refusal'

/** Gives the value as the service keeps it, or nothing when it is wrong. */
export type Reader<Value> = (value: unknown) => Value | undefined

export const text =
  (longest = 255, pattern = /^/): Reader<string> =>
  value =>
    typeof value === 'string' && value.length <= longest && pattern.test(value) ? value : undefined

/** Query parameters arrive as text. */
export const wholeNumber =
  (lowest = 0, highest = Number.MAX_SAFE_INTEGER): Reader<number> =>
  value => {
    const number = typeof value === 'string' && value !== '' ? Number(value) : value
    return Number.isInteger(number) && Number(number) >= lowest && Number(number) <= highest
      ? Number(number)
      : undefined
  }

export const flag: Reader<boolean> = value => (typeof value === 'boolean' ? value : undefined)

export const oneOf =
  <Value>(values: readonly Value[]): Reader<Value> =>
  value =>
    values.find(known => known === value)

export const listOf =
  <Value>(reader: Reader<Value>, longest = 100): Reader<Value[]> =>
  value => {
    if (!Array.isArray(value) || value.length > longest) return undefined
    const items = value.map(reader).filter(item => item !== undefined)
    return items.length === value.length ? items : undefined
  }

/** Names with a text each. */
export const textRecord: Reader<Record<string, string>> = value => {
  const entries = Object.entries(typeof value === 'object' ? { ...value } : {})
  return entries.every(([, entry]) => typeof entry === 'string')
    ? (Object.fromEntries(entries) as Record<string, string>)
    : undefined
}

type Readers = Record<string, Reader<unknown>>
type Read<Of extends Readers, Name extends keyof Of> = Exclude<ReturnType<Of[Name]>, undefined>

/** The fields that were sent; null and unknown ones don't count. A wrong or missing one refuses the request. */
export const readFields = <Of extends Readers, Required extends keyof Of & string = never>(
  sent: unknown,
  readers: Of,
  required: Required[] = [],
) => {
  const values = Object.entries(typeof sent === 'object' ? { ...sent } : {}).filter(
    ([name, value]) => Object.hasOwn(readers, name) && value !== null,
  )
  const read = values.map(([name, value]) => [name, readers[name]?.(value)] as const)
  const wrong = read.filter(([, value]) => value === undefined).map(([name]) => name)
  const missing = required.filter(name => !values.some(([sentName]) => sentName === name))
  if (wrong.length + missing.length > 0)
    throw new Refusal(422, 'VALIDATION_FAILED', `Please check: ${[...wrong, ...missing].join(', ')}.`)
  return Object.fromEntries(read) as { [Name in keyof Of]?: Read<Of, Name> } & {
    [Name in Required]: Read<Of, Name>
  }
}

/** The body as JSON; an empty one counts as no fields. */
export const readBody = async (context: Context): Promise<unknown> => {
  const body = await context.req.text()
  try {
    return body === '' ? {} : JSON.parse(body)
  } catch {
    throw new Refusal(400, 'INVALID_JSON', 'The request is not valid JSON.')
  }
}

/** A number out of the path, such as the id of a pet. */
export const pathNumber = (context: Context, name: string) => Number(context.req.param(name))
