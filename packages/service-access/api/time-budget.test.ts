import { createTimeBudget, TimeIsUpError } from './time-budget'

const answerAfter = (milliseconds: number) =>
  new Promise<string>(resolve => setTimeout(() => resolve('answer'), milliseconds))

test('requests share their time, and a pause between them does not count', async () => {
  const withinTime = createTimeBudget(100)
  expect(await withinTime(answerAfter(50))).toBe('answer')
  await answerAfter(100)
  expect(await withinTime(answerAfter(10))).toBe('answer')
  await expect(withinTime(answerAfter(100))).rejects.toBeInstanceOf(TimeIsUpError)
})
