import { storage } from '~/packages/storage'

const UUID_KEY = 'user-uuid'

/** The owner whose entries the device keeps. */
export const getPersistedUserUUID = () => storage.getString(UUID_KEY)

export const persistUserUUID = (uuid: string) => storage.set(UUID_KEY, uuid)
