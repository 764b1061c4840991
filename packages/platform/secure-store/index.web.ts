import { browserStorage } from '../browser-storage'
import type { SecureEntryFor } from './types'

// Not that of the tab: closing it would sign the owner out.
const storage = browserStorage('secure')

export const secureEntry: SecureEntryFor = account => ({
  get: () => Promise.resolve(storage.get(account)),
  set: secret => Promise.resolve(storage.set(account, secret)),
  remove: () => Promise.resolve(storage.remove(account)),
  onRemovedElsewhere: listener => storage.onRemovedElsewhere(account, listener),
})
