import { storage } from '~/packages/storage'

const UUID_KEY = 'user-uuid'
const FORMER_UUID_KEY = 'former-user-uuid'

/** The owner whose token stands there. After a sign-in nobody knows that until the account was loaded. */
export const getPersistedUserUUID = () => storage.getString(UUID_KEY)

/** The owner whose entries the device keeps. */
export const getOwnerOfEntries = () => getPersistedUserUUID() ?? storage.getString(FORMER_UUID_KEY)

export const persistUserUUID = (uuid: string) => {
  storage.set(UUID_KEY, uuid)
  storage.delete(FORMER_UUID_KEY)
}

/** For a new token, which may be another owner's than the last one. */
export const forgetWhoseToken = () => {
  const formerUuid = getPersistedUserUUID()
  if (!formerUuid) return
  storage.set(FORMER_UUID_KEY, formerUuid)
  storage.delete(UUID_KEY)
}
