/*
 * Runs the hook without a screen and checks which drafts become points and which points can be
 * removed. The samples hold 19 points, so index 19 is filled only when something was added.
 */
import { act, renderHook } from '@testing-library/react'
import { useSampleWeights } from './use-sample-weights'

const start = () => renderHook(useSampleWeights).result

// The accepted date also has to be the oldest of all, as it is expected last in `newestFirst`.
test.each([
  ['2021-05-01', '12.7', { date: '2021-05-01', value: 12 }],
  ['2021-05-01', '', undefined],
  ['', '12', undefined],
  ['2021-02-30', '12', undefined],
  ['yesterday', '12', undefined],
  ['2021-05-01', 'heavy', undefined],
])('"%s" with "%s" adds %p', (date, value, added) => {
  const weights = start()
  // `add` sees the draft of the render it came from, so the setters need an `act` of their own
  // before it is read again.
  act(() => {
    weights.current.setDate(date)
    weights.current.setValue(value)
  })
  act(() => weights.current.add())
  expect(weights.current.points[19]).toEqual(added)
  expect(weights.current.newestFirst[19]).toEqual(added)
  expect(weights.current.date).toBe(added ? '' : date)
})

test('the point of a row is removed, wherever it is stored, but never the last one', () => {
  const weights = start()
  const removed = weights.current.points.find(({ date }) => date === '2023-07-02')!
  act(() => void weights.current.remove(removed))
  expect(weights.current.points).toHaveLength(18)
  expect(weights.current.points).not.toContain(removed)

  // Of the 18 points left, 17 go; the other three calls find a single point and change nothing.
  for (let row = 0; row < 20; row++) act(() => void weights.current.remove(weights.current.points[0]!))
  expect(weights.current.points).toHaveLength(1)
})
