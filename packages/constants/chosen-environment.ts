import { deviceKeyValueStore } from '~/packages/platform/key-value-store'

/** The service environments that the application can be switched between. */
export const ENVIRONMENTS = { SANDBOX: 'sandbox', PRODUCTION: 'production' } as const
export type Environment = (typeof ENVIRONMENTS)[keyof typeof ENVIRONMENTS]

const STORAGE_KEY = 'environment'

// Read once: a choice counts from the next start.
const chosen = deviceKeyValueStore.getString(STORAGE_KEY)

export const isSandbox = () => chosen === ENVIRONMENTS.SANDBOX

export const setEnvironment = (environment: Environment) => deviceKeyValueStore.set(STORAGE_KEY, environment)
