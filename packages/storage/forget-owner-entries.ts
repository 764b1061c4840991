import { forgetLastingEntries } from './lasting-store'
import { storage } from './storage'

/** Forgets what is kept of the owner: in the fast store at once, in the lasting one when the promise has ended. */
export const forgetOwnerEntries = async () => {
  storage.clearAll()
  await forgetLastingEntries()
}
