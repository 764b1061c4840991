import * as credentials from 'expo-secure-store'

jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'also while locked',
  WHEN_UNLOCKED_THIS_DEVICE_ONLY: 'while unlocked',
  setItemAsync: jest.fn(),
}))

test.each([
  [false, 'also while locked'],
  [true, 'while unlocked'],
])('a phone keeps secrets to itself; guarded: %s', async (isGuarded, keychainAccessible) => {
  const { secureEntry } = jest.requireActual<typeof import('.')>('./index.ts')
  await secureEntry('user-token', { isGuarded }).set('secret')
  expect(credentials.setItemAsync).toHaveBeenLastCalledWith(
    'user-token',
    'secret',
    expect.objectContaining({ keychainAccessible }),
  )
})
