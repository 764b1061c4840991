import { isSandbox } from './chosen-environment'
import { Config } from './config'

/** Development builds offer tools that no owner may have. `npm run build` never makes one. */
export const isDevelopment = () => Config.ENV === 'development'

export const isProduction = () => Config.ENV === 'production' && !isSandbox()
