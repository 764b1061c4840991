import { randomInt } from 'node:crypto'

/** One of them, by chance. */
export const anyOf = <Value>(values: readonly [Value, ...Value[]]): Value =>
  values[randomInt(values.length)] ?? values[0]
