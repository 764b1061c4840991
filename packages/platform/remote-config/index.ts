/*
 * Puts Firebase Remote Config behind the application's own interface, or offers just the defaults
 * where `firebase` is missing. The choice is made once, when the module loads.
 */
import { firebase } from '../firebase'
import { plainRemoteConfig } from './plain-values'
import type { RemoteConfig } from './types'

const withService = ({ remoteConfig: service }: NonNullable<typeof firebase>): RemoteConfig => {
  const config = service.getRemoteConfig()
  return {
    setFetchTimeout: milliseconds => service.setConfigSettings(config, { fetchTimeMillis: milliseconds }),
    setDefaults: async values => void (await service.setDefaults(config, values)),
    fetchAndActivate: async () => void (await service.fetchAndActivate(config)),
    getValue: key => {
      const value = service.getValue(config, key)
      // For an unknown key Firebase returns a static value, such as an empty text or 0; undefined
      // tells it apart from one that was set.
      return value.getSource() === 'static' ? undefined : value
    },
    getAll: () => service.getAll(config),
  }
}

export const remoteConfig: RemoteConfig = firebase
  ? withService(firebase)
  : plainRemoteConfig(() => Promise.resolve({}))
