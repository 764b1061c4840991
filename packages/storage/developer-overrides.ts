/*
 * Keeps developers' replacement values in the fast store, as one JSON record per kind; the user
 * token is a plain text. The hooks read through `useStoredText`, so a write by any of the setters
 * comes back to the screen as a new text.
 */
import { useMemo } from 'react'
import { storage } from './storage'
import { useStoredText } from './use-stored-text'

export const MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY = 'MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY'
export const MMKV_OVERRIDE_ENV_VALUES_STORAGE_KEY = 'MMKV_OVERRIDE_ENV_VALUES_STORAGE_KEY'
export const MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY = 'MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY'
const FEATURE_VALUES_STORAGE_KEY = 'MMKV_OVERRIDE_FEATURE_VALUES_STORAGE_KEY'

type Overrides<Value> = Record<string, Value | undefined>

/**
 * With nothing stored the record is empty, so callers needn't check.
 */
const parse = <Value>(text: string | undefined) => (text ? (JSON.parse(text) as Overrides<Value>) : {})

const changesOf = <Value>(storageKey: string) => {
  // Reads the record anew at each change instead of using the rendered one, so two changes in a
  // row both last.
  const override = (key: string, value?: Value) =>
    storage.set(storageKey, JSON.stringify({ ...parse<Value>(storage.getString(storageKey)), [key]: value }))

  return {
    setOverrideValue: (key: string, value: Value) => override(key, value),
    // Without a value the key is set to `undefined`, which `JSON.stringify` leaves out:
    // `{"a":"1","b":"2"}` without `a` is stored as `{"b":"2"}`.
    deleteOverrideValue: (key: string) => override(key),
    deleteAllOverrideValues: () => storage.delete(storageKey),
  }
}

/** Values that a developer put in place of those of the build or the service, by their names. */
const useOverrides = <Value>(storageKey: string) => {
  const text = useStoredText(storageKey)
  // Parsed again only when the text differs, so the object stays the same between renders.
  const overrideValuesObject = useMemo(() => parse<Value>(text), [text])
  const changes = useMemo(() => changesOf<Value>(storageKey), [storageKey]) // the same for all rows of a long list

  return { overrideValuesObject, isEmptyOverride: Object.keys(overrideValuesObject).length === 0, ...changes }
}

export const useMMKVOverrideEnvironmentConfigValues = () => useOverrides<string>(MMKV_OVERRIDE_ENV_VALUES_STORAGE_KEY)

export const useMMKVOverrideFeatureConfigValues = () =>
  useOverrides<string | number | boolean>(FEATURE_VALUES_STORAGE_KEY)

export const useMMKVOverrideRemoteConfigValues = () => useOverrides<string>(MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY)

/**
 * For code outside of components: it gives the values of this moment and doesn't follow later
 * changes.
 */
export const readRemoteOverrides = () => parse<string>(storage.getString(MMKV_OVERRIDE_REMOTE_VALUES_STORAGE_KEY))

export const useMMKVOverrideUserToken = () => {
  const overrideUserToken = useStoredText(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY)
  return {
    overrideUserToken,
    isEmptyOverride: !overrideUserToken,
    setOverrideUserToken: (token: string) => storage.set(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, token),
    deleteOverrideUserToken: () => storage.delete(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY),
  }
}
