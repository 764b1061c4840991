/** Stands for whatever nobody else may read. */
export const HIDDEN = '…'

/** What engines say of a fault. The rest of their sentence may quote what an owner typed. */
const FAULTS = [
  'Network request failed',
  'Cannot read properties',
  'Cannot read property',
  'is not a function',
  'is not an object',
  'is not iterable',
  'is not defined',
  "doesn't exist",
  'is not valid JSON',
  'JSON Parse error',
  'Invalid time value',
  'Maximum call stack size exceeded',
]

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i

const written = new Set<string>()

/**
 * A text as it stands in the code. One that a value was put into has no such type, for the value may tell of an owner:
 * it goes into the `extra` of a report.
 */
export type WrittenText<Text extends string> =
  Record<never, true> extends Record<Text, true> ? 'Values go into "extra"' : Text

/** From now on this text is let through. */
export const allowText = (text: string) => void written.add(text)

export const allowedText = (text: string) =>
  written.has(text) ? text : (FAULTS.find(fault => text.includes(fault)) ?? HIDDEN)

/** The id of a record, or a constant of the code such as "FETCH_ERROR". */
export const isIdOrConstant = (text: string) => UUID.test(text) || /^[A-Z]+(_[A-Z]+)+$/.test(text)

const allowedStep = (step: string) => (/^([a-z][a-zA-Z-]*|v?\d+)?$/.test(step) || UUID.test(step) ? step : HIDDEN)

/** Of an address only the path, without what looks like a code or a file in it. */
export const allowedPath = (address: string) =>
  address
    .replace(/^[a-z][\w+.-]*:\/\/[^/?#]*/i, '')
    .replace(/[?#].*$/s, '')
    .split('/')
    .map(allowedStep)
    .join('/')
