/*
 * Presses the hidden switch with faked timers and permissions and follows the count through the
 * opacity that the hook returns. Four presses, a pause and four more must not ask; the ninth press
 * is the fifth in a row and does.
 */
import { act, renderHook, screen } from '@testing-library/react'
import { permissions } from '~/packages/platform/permissions'
import { useProdEnablePushToken } from './use-prod-enable-push-token'

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('five presses in a row ask for push messages; a pause starts the count anew', async () => {
  jest.useFakeTimers()
  jest.spyOn(permissions, 'check').mockResolvedValue('denied')
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('granted')
  const { result } = renderHook(useProdEnablePushToken)
  const press = async () => {
    // Reads `result.current` anew for every press, since the `onPress` of an earlier render still
    // holds the earlier count.
    await act(() => result.current.onPress())
    return Number(result.current.opacity.toFixed(1))
  }

  expect([await press(), await press(), await press(), await press()]).toEqual([1, 1, 0.8, 0.6])
  act(() => jest.advanceTimersByTime(5000))
  expect([await press(), await press(), await press(), await press()]).toEqual([1, 1, 0.8, 0.6])
  expect(request).not.toHaveBeenCalled()

  expect(await press()).toBe(1)
  expect(request).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Push notifications permission granted.')).toBeTruthy()
})
