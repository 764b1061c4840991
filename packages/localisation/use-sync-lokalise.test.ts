import { act, renderHook } from '@testing-library/react'
import { Sentry } from '~/packages/monitoring'
import { asyncStore } from '~/packages/platform/async-store'
import i18n, { t, useSyncLokalise } from '.'
import type { AvailableLanguages } from './languages'

const answer = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status })

let fetched: jest.SpyInstance<Promise<Response>, Parameters<typeof fetch>>
let reported: jest.SpyInstance

beforeEach(() => {
  jest.useFakeTimers()
  fetched = jest.spyOn(global, 'fetch')
  reported = jest.spyOn(Sentry, 'captureException').mockImplementation()
})
afterEach(() => jest.useRealTimers())

const tenMinutes = () => act(() => jest.advanceTimersByTimeAsync(600_000))
const settle = () => act(() => jest.advanceTimersByTimeAsync(0))

test('texts are fetched at start and every ten minutes, and the last good file stays', async () => {
  fetched.mockImplementation(() => Promise.resolve(answer({ global: { ok: 'Right' } })))
  renderHook(() => useSyncLokalise('en_GB'))
  await settle()
  expect(fetched.mock.calls[0]?.[0]).toMatch(/\/texts\/quilmar_en_UK\.json$/)
  expect([t('global.ok'), t('global.cancel')]).toEqual(['Right', 'Cancel'])

  fetched.mockImplementation(() => Promise.resolve(answer({ global: { ok: 'Fine' } })))
  await tenMinutes()
  expect(t('global.ok')).toBe('Fine')

  const kept = await asyncStore.getItem('NEW_TRANSLATIONS_en_UK')
  for (const bad of [answer({ global: { ok: 'Gone' } }, 404), answer(['Gone']), answer({ global: 1 })]) {
    fetched.mockImplementation(() => Promise.resolve(bad))
    await tenMinutes()
  }
  expect(reported).toHaveBeenCalledTimes(3)
  expect(await asyncStore.getItem('NEW_TRANSLATIONS_en_UK')).toBe(kept)
})

test('a file that arrives after the owner has chosen another language does not bring the former one back', async () => {
  let arrive = (_response: Response) => {}
  fetched.mockImplementationOnce(() => new Promise(resolve => (arrive = resolve)))
  fetched.mockImplementation(() => Promise.resolve(answer({ global: { ok: 'Jo' } })))
  const { rerender } = renderHook(({ language }) => useSyncLokalise(language), {
    initialProps: { language: 'de_DE' as AvailableLanguages },
  })
  await settle()
  rerender({ language: 'da_DK' })
  await settle()
  arrive(answer({ global: { ok: 'Gut' } }))
  await settle()
  expect([i18n.language, t('global.ok')]).toEqual(['da_DK', 'Jo'])
})
