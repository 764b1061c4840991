import { keyValueStore } from '~/packages/platform/key-value-store'
import { Config } from './config'
export const ENVIRONMENTS = { PRODUCTION: 'production', SANDBOX: 'sandbox' } as const
