import { act, render } from '@testing-library/react'
import { SimpleSuccessScreen } from './simple-success-screen'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('tells once that the success has been seen, however often its caller is drawn meanwhile', () => {
  const onComplete = jest.fn()
  const draw = (isReady: boolean) => <SimpleSuccessScreen isReady={isReady} onComplete={() => void onComplete()} />
  const { rerender } = render(draw(true))
  act(() => jest.advanceTimersByTime(1500))
  rerender(draw(true))
  act(() => jest.advanceTimersByTime(500))
  expect(onComplete).toHaveBeenCalledTimes(1)

  rerender(draw(false))
  rerender(draw(true))
  act(() => jest.advanceTimersByTime(1999))
  rerender(draw(false))
  act(() => jest.advanceTimersByTime(5000))
  expect(onComplete).toHaveBeenCalledTimes(1)
})
