import { createTimeBudget, TimeIsUpError } from './time-budget'

const answerAfter = (milliseconds: number) =>
  new Promise<string>(resolve => setTimeout(() => resolve('answer'), milliseconds))

test('requests share their time, and a pause between them does not count', async () => {
  const withinTime = createTimeBudget(1000)
  expect(await withinTime(answerAfter(200))).toBe('answer')
  await answerAfter(1000)
  expect(await withinTime(answerAfter(10))).toBe('answer')
  await expect(withinTime(answerAfter(1000))).rejects.toBeInstanceOf(TimeIsUpError)
})
