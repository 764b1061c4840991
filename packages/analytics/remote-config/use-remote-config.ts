import { useEffect } from 'react'
import { Config } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { remoteConfig } from '~/packages/platform/remote-config'
import { logEventMixpanel } from '../product-analytics'
import { EXPERIMENT_PREFIX, REMOTE_CONFIG_DEFAULT_VALUES } from './default-values'

/** So long the start waits for the values. Later ones still come into force. */
const FETCH_MS = 2000

type Problem =
  'Setting default values failed' | 'Fetch took too long and it timed out' | 'Fetching and activating failed'

const report = (what: Problem, error?: unknown) =>
  Sentry.captureMessage(
    `[Firebase Remote Config in App] ${what}`,
    error === undefined ? undefined : { extra: { error } },
  )

const installDefaults = async () => {
  try {
    await remoteConfig.setFetchTimeout(FETCH_MS)
    await remoteConfig.setDefaults(REMOTE_CONFIG_DEFAULT_VALUES)
  } catch (error) {
    report('Setting default values failed', error)
  }
}

const fetchValues = () =>
  new Promise<void>(resolve => {
    const timer = setTimeout(() => {
      report('Fetch took too long and it timed out')
      resolve()
    }, FETCH_MS)
    remoteConfig
      .fetchAndActivate()
      .catch((error: unknown) => report('Fetching and activating failed', error))
      .finally(() => {
        clearTimeout(timer)
        resolve()
      })
  })

/** Product analytics learns in which variant of each experiment this owner is. */
const trackExperiments = () => {
  for (const [key, value] of Object.entries(remoteConfig.getAll()))
    if (key.startsWith(EXPERIMENT_PREFIX))
      logEventMixpanel({
        eventName: '$experiment_started',
        eventData: { 'Experiment name': key, 'Variant name': value.asString() },
      })
}

const initRemoteConfig = async () => {
  if (Config.E2E) return
  await fetchValues()
  void Promise.resolve().then(trackExperiments) // nobody waits for it, and its failure is no failure of the start
}

/** For the start alone; screens read single values. */
export const useRemoteConfig = () => {
  useEffect(() => void installDefaults(), [])
  return { initRemoteConfig }
}
