/*
 * Checks which variant a screen sees when the values arrive late, fail to arrive, are unknown or
 * are overridden. Both tests use the real hooks and stub only `fetch`, the clock and the console,
 * and the fetched values live in a module shared between them.
 */
import { renderHook } from '@testing-library/react'
import { remoteConfig } from '~/packages/platform/remote-config'
import { MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY, storage } from '~/packages/storage'
import { useRemoteConfig } from './use-remote-config'
import { useRemoteConfigHealthyPetQuestions } from './use-remote-config-value'

const KEY = '__experiment_04_25_healthy_pet_question'

const start = () => renderHook(useRemoteConfig).result.current.initRemoteConfig()
const healthyPetQuestion = () => renderHook(useRemoteConfigHealthyPetQuestions).result.current.experimentValue

test('the start waits two seconds for the values, which may still come later', async () => {
  jest.useFakeTimers()
  const report = jest.spyOn(console, 'warn').mockImplementation()
  // Holds the promise's `resolve`, so that the test decides when the service answers.
  let answer = (_response: Response) => {}
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(resolve => (answer = resolve)))
  const started = start()
  await jest.advanceTimersByTimeAsync(2000)
  await started
  expect(healthyPetQuestion()).toBe('healthy_pet_question_default')
  // The one warning is the report of the timeout.
  expect(report).toHaveBeenCalledTimes(1)

  answer(Response.json({ [KEY]: 'healthy_pet_question_show' }))
  // Moves no time, but lets the pending promise steps run so that the late values are in force.
  await jest.advanceTimersByTimeAsync(0)
  expect(healthyPetQuestion()).toBe('healthy_pet_question_show')
  jest.useRealTimers()
})

test('a failed fetch holds nobody up, an unknown value counts as the default, an override wins', async () => {
  // Puts an unknown value in force first; the failed fetch that follows does not replace it with a
  // valid one.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ [KEY]: 'whatever' }))
  await remoteConfig.fetchAndActivate()
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'))
  await start()
  expect(healthyPetQuestion()).toBe('healthy_pet_question_default')

  storage.set(MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY, JSON.stringify({ [KEY]: 'healthy_pet_question_hide' }))
  expect(healthyPetQuestion()).toBe('healthy_pet_question_hide')
})
