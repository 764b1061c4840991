import type { RemoteConfig, RemoteConfigValue } from './types'

/** Reads texts as the outside service does. */
const remoteValue = (text: string): RemoteConfigValue => ({
  asString: () => text,
  asNumber: () => Number(text) || 0,
  asBoolean: () => /^(1|true|t|yes|y|on)$/i.test(text),
})

/** Remote configuration where the outside service is not: the defaults, and whatever `fetchValues` brings. */
export const plainRemoteConfig = (fetchValues: () => Promise<Record<string, string>>): RemoteConfig => {
  let defaults: Record<string, string> = {}
  let fetched: Record<string, string> = {}
  return {
    setFetchTimeout: () => Promise.resolve(),
    setDefaults: values => {
      defaults = values
      return Promise.resolve()
    },
    fetchAndActivate: async () => {
      fetched = await fetchValues()
    },
    getValue: key => {
      const text = fetched[key] ?? defaults[key]
      return text === undefined ? undefined : remoteValue(text)
    },
    getAll: () =>
      Object.fromEntries(Object.entries({ ...defaults, ...fetched }).map(([key, text]) => [key, remoteValue(text)])),
  }
}
