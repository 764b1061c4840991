import { act, renderHook } from '@testing-library/react'
import { Config } from '~/packages/constants'
import { useTestEnvironment } from '.'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

/** Presses after these pauses; tells whether the dialog is open then. */
const opensAfter = (environment: string, pausesMs: number[]) => {
  Object.assign(Config, { ENV: environment })
  const { result } = renderHook(useTestEnvironment)
  for (const pause of pausesMs) {
    jest.advanceTimersByTime(pause)
    act(() => result.current.showDialog())
  }
  return result.current.dialogProps?.visible ?? false
}

test.each([
  ['five quick presses', 'production', [0, 700, 700, 700, 700], true],
  ['the same in a development build', 'development', [0, 700, 700, 700, 700], true],
  ['the same in a build for another environment', 'staging', [0, 700, 700, 700, 700], false],
  ['a fifth press that comes too late', 'production', [0, 700, 700, 700, 900], false],
  ['four more after that', 'production', [0, 700, 700, 700, 900, 10, 10, 10, 10], true],
])('%s: %s', (_name, environment, pauses, isOpen) => {
  expect(opensAfter(environment, pauses)).toBe(isOpen)
})
