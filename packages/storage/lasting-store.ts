import { asyncStore as lastingStore, type AsyncStore } from '~/packages/platform/async-store'

/** What is kept of an owner. It goes with them. */
const ownerKeys = ['EMAIL_VERIFICATION_REF', 'persistedSelectedPetFromPetSelector', 'SEEN_WELCOME_DIALOG'] as const

/** What is kept of the device, whoever holds it. */
type DeviceKey =
  | 'SEEN_PERMISSIONS_DIALOG'
  | 'persist:root' // what it holds of the owner, the Redux store forgets by itself
  | 'persistedSelectedMeasurementUnit'
  | `NEW_TRANSLATIONS_${string}`

/**
 * For what the fast store can't hold. Each key stands in one of the two lists above, which decides whether it is still
 * there for the next owner.
 */
export const asyncStore: AsyncStore<(typeof ownerKeys)[number] | DeviceKey> = lastingStore

export const forgetLastingEntries = async () => {
  await Promise.all(ownerKeys.map(key => lastingStore.removeItem(key)))
}
