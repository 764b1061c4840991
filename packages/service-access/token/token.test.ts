/*
 * Checks the life of the owner's token in the secure store and in memory. `userToken` is shared by
 * the whole module, so every test has to leave it empty for the next.
 */
import { secureEntry } from '~/packages/platform/secure-store'
import { MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, storage } from '~/packages/storage'
import { userToken } from './token'

/**
 * The same entry that `userToken` reads; writing here goes past its memory.
 */
const stored = secureEntry('user-token')

afterEach(async () => {
  storage.clearAll()
  await userToken.reset()
  jest.restoreAllMocks()
})

test('a token is there until it is reset', async () => {
  expect(await userToken.get()).toBe(false)
  await userToken.set('first')
  expect(await userToken.get()).toBe('first')
  await userToken.reset()
  expect(await userToken.get()).toBe(false)
})

test('a read that began before the sign-out does not bring the old token back', async () => {
  await stored.set('old')
  // Not awaited, so the reset starts while the read is under way. The count of changes then
  // differs, and the read doesn't fill the memory.
  const read = userToken.get()
  await userToken.reset()
  await read
  expect(await userToken.get()).toBe(false)
})

test('a token that cannot be read counts as signed out', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(Storage.prototype, 'getItem').mockImplementation(() => {
    throw new Error('decryption failed')
  })
  expect(await userToken.get()).toBe(false)
})

test('only development builds take another token in its place', async () => {
  await userToken.set('own')
  storage.set(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, 'other')
  expect(await userToken.get()).toBe('own')
})
