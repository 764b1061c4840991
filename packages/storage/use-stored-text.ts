import { useSyncExternalStore } from 'react'
import { storage } from './storage'

/** The text under a key of the fast store; the screen follows its changes. */
export const useStoredText = (key: string) => useSyncExternalStore(storage.onChange, () => storage.getString(key))
