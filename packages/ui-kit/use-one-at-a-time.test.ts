import { act, renderHook } from '@testing-library/react'
import { useOneAtATime } from './use-one-at-a-time'

test('a press counts again only when the former one has ended, also by a failure', async () => {
  let fail = (_error: Error) => {}
  const action = jest.fn(() => new Promise<void>((_resolve, reject) => (fail = reject)))
  const { result } = renderHook(() => useOneAtATime(action))
  const press = () => result.current[0]().catch(() => {})

  let first = Promise.resolve()
  act(() => {
    first = press()
    void press()
  })
  expect(action).toHaveBeenCalledTimes(1)
  expect(result.current[1]).toBe(true)

  fail(new Error('offline'))
  await act(() => first)
  expect(result.current[1]).toBe(false)
  act(() => void press())
  expect(action).toHaveBeenCalledTimes(2)
})
