import { act, renderHook, waitFor } from '@testing-library/react'
import { useSinking } from './use-sinking'

test('a sheet that is caught while it sinks, and pulled up again, is no longer on its way out', async () => {
  const { result } = renderHook(useSinking)
  const { animatedIndex, onAnimate } = result.current.motion
  const moveTo = (height: number) =>
    act(
      () =>
        new Promise(drawn => {
          animatedIndex.set(height)
          setTimeout(drawn, 50)
        }),
    )
  await moveTo(0)
  act(() => onAnimate(0, -1))
  await moveTo(-0.5)
  expect(result.current.isSinking).toBe(true)
  await moveTo(-0.2)
  await waitFor(() => expect(result.current.isSinking).toBe(false))
})
