import { deviceKeyValueStore } from '~/packages/platform/key-value-store'
import { Config } from './config'

/** The service environments that the application can be switched between. */
export const ENVIRONMENTS = { SANDBOX: 'sandbox', PRODUCTION: 'production' } as const
export type Environment = (typeof ENVIRONMENTS)[keyof typeof ENVIRONMENTS]

const STORAGE_KEY = 'environment'

// Read once: a choice counts from the next start.
const chosen = deviceKeyValueStore.getString(STORAGE_KEY)

/** Development builds offer tools that no owner may have. `npm run build` never makes one. */
export const isDevelopment = () => Config.ENV === 'development'

export const isSandbox = () => chosen === ENVIRONMENTS.SANDBOX

export const isProduction = () => Config.ENV === 'production' && !isSandbox()

export const setEnvironment = (environment: Environment) => deviceKeyValueStore.set(STORAGE_KEY, environment)
