import { remoteConfig } from '~/packages/platform/remote-config'
import { readRemoteOverrides } from '~/packages/storage'
import { REMOTE_CONFIG_DEFAULT_VALUES, type RemoteConfigKey } from './default-values'

const currentValue = (key: RemoteConfigKey, type?: 'number' | 'boolean') => {
  const value = remoteConfig.getValue(key)
  if (type === 'number') return value?.asNumber()
  return type === 'boolean' ? value?.asBoolean() : value?.asString()
}

/** The value at the time of drawing. What a developer put in its place comes first, and is always a text. */
export const useRemoteConfigValue = (key: RemoteConfigKey, type?: 'number' | 'boolean') =>
  readRemoteOverrides()[key] ?? currentValue(key, type) ?? REMOTE_CONFIG_DEFAULT_VALUES[key]

/** The value if it is an allowed one, and the key's default otherwise. */
export const useRemoteConfigTypedValue = <Value extends string>(
  key: RemoteConfigKey,
  allowedValues: readonly Value[] | Record<string, Value>,
) => {
  const value = useRemoteConfigValue(key)
  const allowed = Object.values<Value>(allowedValues).find(candidate => candidate === value)
  return { experimentValue: allowed ?? REMOTE_CONFIG_DEFAULT_VALUES[key] }
}

/** Whether a new pet's owner is asked if it is healthy: with "healthy_pet_question_show". */
export const useRemoteConfigHealthyPetQuestions = () =>
  useRemoteConfigTypedValue('__experiment_04_25_healthy_pet_question', [
    'healthy_pet_question_show',
    'healthy_pet_question_hide',
  ])

/** Whether a follow-up is offered with the same vet: with "follow_up_same_vet_enabled". */
export const useRemoteConfigFollowUpSameVet = () =>
  useRemoteConfigTypedValue('__experiment_05_25_follow_up_same_vet', [
    'follow_up_same_vet_enabled',
    'follow_up_same_vet_disabled',
  ])
