export interface SecureEntryOptions {
  /** Reading asks for the owner's face or finger, and works only while the device is unlocked. */
  isGuarded?: boolean
}

/** One secret of the device's credential store. Each operation rejects when the store refuses it. */
export interface SecureEntry {
  get(): Promise<string | null>
  set(secret: string): Promise<void>
  remove(): Promise<void>
  /** Tells when another tab of the browser has removed the secret. Gives the way to stop listening. */
  onRemovedElsewhere(listener: () => void): () => void
}

/** Entries of different accounts are kept apart. */
export type SecureEntryFor = (account: string, options?: SecureEntryOptions) => SecureEntry
