import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED, type SecureStoreOptions } from 'expo-secure-store'
import type { SecureEntryFor } from './types'

export const secureEntry: SecureEntryFor = (account, { isGuarded = false } = {}) => {
  const options: SecureStoreOptions = { keychainAccessible: WHEN_UNLOCKED, requireAuthentication: isGuarded }
  return {
    get: () => getItemAsync(account, options),
    set: secret => setItemAsync(account, secret, options),
    remove: () => deleteItemAsync(account, options),
  }
}
