import { storage } from '~/packages/storage'

/** Texts, not truth values: that is how they lie on the phones of owners who set them up earlier. */
const flag = (key: string) => ({
  get: () => storage.getString(key) === 'true',
  set: (value: boolean) => storage.set(key, String(value)),
  remove: () => storage.delete(key),
})

/** The owner wants to sign in this way. The device may still lack the key for it. */
export const isSetUp = flag('IS_BIOMETRICS_ENABLED')

/** The owner has answered the offer. */
export const wasOffered = flag('ENABLE_BIOMETRICS_SCREEN_SHOWN')
