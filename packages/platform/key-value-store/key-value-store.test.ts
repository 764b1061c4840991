/*
 * Checks which stores `clearAll` empties, and how flags read back. Three stores get the same key,
 * `name`, with different values, so storage that they shared would show as a lost or wrong value.
 */
import { asyncStore } from '../async-store'
import { secureEntry } from '../secure-store'
import { deviceKeyValueStore, keyValueStore } from '.'

test('sign-out empties the fast store and no other', async () => {
  const token = secureEntry('user-token')
  keyValueStore.set('name', 'Biscuit')
  deviceKeyValueStore.set('name', 'sandbox')
  await asyncStore.setItem('name', 'se')
  await token.set('secret')

  keyValueStore.clearAll()

  expect(keyValueStore.getString('name')).toBeUndefined()
  expect(deviceKeyValueStore.getString('name')).toBe('sandbox')
  expect(await asyncStore.getItem('name')).toBe('se')
  expect(await token.get()).toBe('secret')
})

// Only true and false, or their exact texts, are flags: 1 reads as undefined, yet `getString`
// gives "1".
test.each([
  [true, true],
  [false, false],
  ['true', true],
  ['false', false],
  ['yes', undefined],
  [1, undefined],
])('%p reads as the flag %p', (value, flag) => {
  keyValueStore.set('flag', value)
  expect(keyValueStore.getBoolean('flag')).toBe(flag)
  expect(keyValueStore.getString('flag')).toBe(String(value))
})
