/*
 * Wraps the browser's lasting storage in promises, so that callers use it as they do on phones.
 */
import { browserStorage } from '../browser-storage'
import type { AsyncStore } from './types'

const storage = browserStorage('lasting')

export const asyncStore: AsyncStore = {
  getItem: key => Promise.resolve(storage.get(key)),
  setItem: (key, value) => Promise.resolve(storage.set(key, value)),
  removeItem: key => Promise.resolve(storage.remove(key)),
}
