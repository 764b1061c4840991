import type { Context } from 'hono'
import { flag, oneOf, text, wholeNumber, type Reader } from '../fields'

export interface Field<Value = unknown, IsRequired extends boolean = boolean> {
  read: Reader<Value>
  isRequired: IsRequired
  /** Without one only tests and rows send it. */
  label?: string
  kind?: 'text' | 'long' | 'number' | 'tick'
  /** What stands there at first. */
  value?: unknown
  placeholder?: string
  options?: { value: unknown; label: string }[]
  /** Offers the owners' e-mail addresses while one types. */
  namesOwner?: boolean
}

type Details = Omit<Partial<Field>, 'read' | 'isRequired' | 'label' | 'kind'>

/** What only tests and the rows of a list send. */
export const sent = <Value>(read: Reader<Value>): Field<Value, false> => ({ read, isRequired: false })

export const textField = (label: string, details: Details = {}): Field<string, false> => ({
  ...sent(text(5000)),
  label,
  ...details,
})

export const longField = (label: string, details: Details = {}): Field<string, false> => ({
  ...textField(label, details),
  kind: 'long',
})

export const numberField = (label: string, details: Details = {}): Field<number, false> => ({
  ...sent(wholeNumber()),
  label,
  kind: 'number',
  ...details,
})

export const tickField = (label: string, details: Details = {}): Field<boolean, false> => ({
  ...sent(flag),
  label,
  kind: 'tick',
  ...details,
})

/** From what is sent to how a person reads it. */
export const choiceField = <const Value extends string | number>(
  label: string,
  choices: readonly (readonly [Value, string])[],
  details: Details = {},
): Field<Value, false> => ({
  ...sent(oneOf(choices.map(([value]) => value))),
  label,
  options: choices.map(([value, name]) => ({ value, label: name })),
  ...details,
})

/** An owner by e-mail address, uuid or token. */
export const ownerField = (label: string, details: Details = {}) =>
  textField(label, { placeholder: 'everybody', namesOwner: true, ...details })

export const required = <Value>(field: Field<Value>): Field<Value, true> => ({ ...field, isRequired: true })

type Fields = Record<string, Field>

type ValuesOf<Of extends Fields> = {
  [Name in keyof Of]: Of[Name] extends Field<infer Value, infer IsRequired>
    ? IsRequired extends true
      ? Value
      : Value | undefined
    : never
}

/** What a person does on the page, or a test by `POST /clinic/<name>`. */
export interface Operation {
  name: string
  /** Of the button. */
  label: string
  fields: Fields
  /** Only the rows that name it have its button; otherwise it is a form of the section. */
  isForRows?: boolean
  run: (values: never, context: Context) => unknown
}

/** In the answer, `note` is what the page says when it is done, and `open` an address that it then opens. */
export const operation = <Of extends Fields>(
  described: Omit<Operation, 'fields' | 'run'> & {
    fields: Of
    run: (values: ValuesOf<Of>, context: Context) => object | void | Promise<object | void>
  },
): Operation => described

export interface Row {
  title: string
  detail?: string
  /** What the owner is asked to type. */
  code?: string
  link?: string
  /** The page can show one owner's rows alone. */
  ownerId?: number
  /** Fields that `values` leaves out are asked for. */
  buttons?: { operation: string; label?: string; values: Record<string, unknown> }[]
}

export interface ClinicSection {
  title: string
  hint: string
  operations: Operation[]
  /** What there is, the newest first. */
  rows?: () => Row[]
}
