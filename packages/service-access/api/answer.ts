import { writtenError } from '~/packages/monitoring'

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const dataOf = (answer: unknown) => (isRecord(answer) ? answer.data : undefined)

/** The list that an answer holds. Without one it throws: "there are none" would be a false answer. */
export const readList = <Item>(answer: unknown): Item[] => {
  const data = dataOf(answer)
  if (!Array.isArray(data)) throw writtenError('The answer holds no list')
  return data as Item[]
}

/** The record that an answer holds. */
export const readRecord = <Item extends object>(answer: unknown): Item => {
  const data = dataOf(answer)
  if (!isRecord(data)) throw writtenError('The answer holds no record')
  return data as Item
}
