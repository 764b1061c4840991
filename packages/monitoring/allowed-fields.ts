import { allowedPath, allowedText, HIDDEN, isIdOrConstant } from './allowed-texts'

/** Their values are names that the code gave, of a screen, a step or an event. */
const NAMING_FIELD = /^(step|tool|route|eventName|errorCode|method|type|from|to)$/
const NAME = /^[a-z][\w./-]{0,59}$/i

/** What a request or an answer carries: here even a number may be a one-time code. */
const CONTENT = /^(payload|data|body|params|headers)$/

/** Deeper than this nothing is worth reading, and a record may hold itself. */
const MAX_DEPTH = 8

const allowedValue = (field: string, text: string) => {
  if (field === 'url' || field === 'link') return allowedPath(text)
  return isIdOrConstant(text) || (NAMING_FIELD.test(field) && NAME.test(text)) ? text : allowedText(text)
}

const allowed = (field: string, value: unknown, isContent: boolean, depth: number): unknown => {
  if (value === null || value === undefined) return value
  if (Array.isArray(value) && depth < MAX_DEPTH) return value.map(item => allowed(field, item, isContent, depth + 1))
  if (typeof value === 'object' && depth < MAX_DEPTH) return allowedFields(value, isContent, depth + 1)
  if (isContent && field !== 'errorCode') return HIDDEN
  if (typeof value === 'string') return allowedValue(field, value)
  return typeof value === 'number' || typeof value === 'boolean' ? value : HIDDEN
}

/** A copy with the names of the fields, but of their values only numbers, flags and known texts. */
export const allowedFields = (record: object, isContent = false, depth = 0): Record<string, unknown> => {
  const fields = record instanceof Error ? { ...record, type: record.name, message: record.message } : record
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([name]) => NAME.test(name))
      .map(([name, value]) => [name, allowed(name, value, isContent || CONTENT.test(name), depth)]),
  )
}
