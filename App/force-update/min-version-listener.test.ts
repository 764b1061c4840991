/*
 * Sends a rejected request with chosen headers through a real store and compares both update
 * requests afterwards. Each case gets a new store, so no request carries over, while the listener
 * middleware is one shared instance.
 */
import { configureStore } from '@reduxjs/toolkit'
import { forceUpdateReducers, getForceUpgradeAppLock, getForceUpgradeAppSoftLock } from './force-update-slice'
import { forceUpdateMiddlewares } from './min-version-listener'

const links = { android: 'https://play.example', ios: 'https://apps.example' }

const answer = async (headers: Record<string, string>) => {
  const store = configureStore({
    reducer: forceUpdateReducers,
    // The action carries a `Response`, which the toolkit's check for serializable values would
    // report.
    middleware: getDefault => getDefault({ serializableCheck: false }).concat(forceUpdateMiddlewares),
  })
  // The status is a failure on purpose: the headers count whether or not the request succeeded.
  const response = new Response(null, { status: 500, headers })
  store.dispatch({ type: 'api/rejected', meta: { baseQueryMeta: { response } } })
  await Promise.resolve()
  return { hard: getForceUpgradeAppLock(store.getState()), soft: getForceUpgradeAppSoftLock(store.getState()) }
}

test.each([
  ['a hard request', { 'client-force-update': JSON.stringify(links) }, { hard: links }],
  [
    'a hard request that cannot be read hides the soft one',
    { 'client-force-update': '{', 'client-force-update-soft': JSON.stringify(links) },
    {},
  ],
  ['a header that is no object', { 'client-force-update': 'null' }, {}],
  ['only one of the two stores', { 'client-force-update-soft': JSON.stringify({ ...links, ios: '' }) }, {}],
  [
    'an unknown action',
    { 'client-force-update-soft': JSON.stringify({ ...links, action: 'explode' }) },
    { soft: { ...links, action: 'just-inform' } },
  ],
  [
    'a way home',
    { 'client-force-update-soft': JSON.stringify({ ...links, action: 'reset-to-home' }) },
    { soft: { ...links, action: 'reset-to-home' } },
  ],
])('%s', async (_name, headers, requests) => {
  // `toEqual` treats undefined fields as absent, so `{}` means that neither request was stored.
  expect(await answer(headers)).toEqual(requests)
})
