import { keyValueStore } from '~/packages/platform/key-value-store'

type Listener = () => void

const listeners = new Set<Listener>()

const announce = () => listeners.forEach(listener => listener())

/** The fast store of the owner who is signed in: sign-out empties it. */
export const storage = {
  getString: (key: string) => keyValueStore.getString(key),
  getBoolean: (key: string) => keyValueStore.getBoolean(key),
  set: (key: string, value: string | number | boolean) => {
    keyValueStore.set(key, value)
    announce()
  },
  delete: (key: string) => {
    keyValueStore.remove(key)
    announce()
  },
  clearAll: () => {
    keyValueStore.clearAll()
    announce()
  },
  /** Calls back after each change. Returns the function that ends it. */
  onChange: (listener: Listener) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
