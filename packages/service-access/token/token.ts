import { Config } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { secureEntry } from '~/packages/platform/secure-store'
import { MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, storage } from '~/packages/storage'

type Entry = ReturnType<typeof secureEntry>

/** A secret that is read from the secure store once and then kept in memory. */
const createToken = (entry: Entry) => {
  let cached: string | undefined
  let changes = 0

  /** A read that began before the change ended may hold the old secret, so it must not fill the memory again. */
  const change = async (write: () => Promise<void>) => {
    cached = undefined
    changes++
    try {
      await write()
    } finally {
      cached = undefined
      changes++
    }
  }

  return {
    get: async (): Promise<string | false> => {
      if (cached) return cached
      const changesBefore = changes
      const secret = await entry.get()
      if (secret && changes === changesBefore) cached = secret
      return secret || false
    },
    set: (token: string) => change(() => entry.set(token)),
    reset: () => change(() => entry.remove()),
    onRemovedElsewhere: (listener: () => void) => entry.onRemovedElsewhere(listener),
  }
}

const storedUserToken = createToken(secureEntry('user-token'))

/** A token that can't be read is as good as none: the owner signs in again. */
const readUserToken = async () => {
  try {
    return await storedUserToken.get()
  } catch (error) {
    Sentry.captureException(error, { extra: { place: 'userToken' } })
    return false
  }
}

/** The access token of the signed-in owner. Development builds can put another one in its place. */
export const userToken = {
  ...storedUserToken,
  get: async () =>
    (Config.ENV === 'development' && storage.getString(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY)) || readUserToken(),
}

/** What is left of a token that was emptied by hand has at most two characters. */
export const isSignedIn = async () => {
  const token = await userToken.get()
  return !!token && token.length > 2
}

/** A token that the device gives out only after it has seen the owner's face or finger. */
export const biometricToken = createToken(secureEntry('biometric-token', { isGuarded: true }))
