import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  type SecureStoreOptions,
} from 'expo-secure-store'
import { deviceKeyValueStore } from '../key-value-store'
import type { SecureEntryFor } from './types'

export const secureEntry: SecureEntryFor = (account, { isGuarded = false } = {}) => {
  const options: SecureStoreOptions = {
    requireAuthentication: isGuarded,
    // A vet's call reaches a locked phone too, and needs the owner's token there. No backup takes it to another phone.
    keychainAccessible: isGuarded ? WHEN_UNLOCKED_THIS_DEVICE_ONLY : AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  }
  // iOS keeps secrets when the application is deleted. A new installation has not written them, so it reads none.
  const wasWritten = `secret:${account}`
  return {
    get: async () => (deviceKeyValueStore.getBoolean(wasWritten) ? getItemAsync(account, options) : null),
    set: async secret => {
      await setItemAsync(account, secret, options)
      deviceKeyValueStore.set(wasWritten, true)
    },
    remove: async () => {
      await deleteItemAsync(account, options)
      deviceKeyValueStore.remove(wasWritten)
    },
    onRemovedElsewhere: () => () => {},
  }
}
