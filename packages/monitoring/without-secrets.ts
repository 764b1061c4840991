/** Fields that name a secret, a person or a call, however they are written: "userToken", "phone_number", "E-Mail". */
const SECRET_FIELD =
  /token|password|secret|authorization|cookie|ssn|personal.?(identity.?)?number|e-?mail|phone|address|(first|last|display).?name|api.?key|session.?id|^(params|call|currentCall)$/i

/** The same inside a text: signed tokens, e-mail addresses, phone numbers, personal numbers. */
const SECRET_TEXT = /\beyJ[\w-]+\.[\w-]+\.[\w-]*|[\w.+-]+@[\w-]+(\.[\w-]+)+|\+\d[\d ()-]{6,}\d|\b\d{6,8}[-+]\d{4}\b/g

/** Deeper than this nothing is worth reading, and a record may hold itself. */
const MAX_DEPTH = 8

const fieldsOf = (value: object) =>
  value instanceof Error ? { ...value, name: value.name, message: value.message } : value

/** A copy without what others may not read. */
export const withoutSecrets = <Value>(value: Value, depth = 0): Value => {
  const clean = (inner: unknown) => withoutSecrets(inner, depth + 1)
  if (typeof value === 'string') return value.replace(SECRET_TEXT, '…') as Value
  if (typeof value !== 'object' || value === null) return value
  if (depth === MAX_DEPTH) return '…' as Value
  if (Array.isArray(value)) return value.map(clean) as Value
  const fields = Object.entries(fieldsOf(value)).filter(([name]) => !SECRET_FIELD.test(name))
  return Object.fromEntries(fields.map(([name, inner]) => [name, clean(inner)])) as Value
}
