import { Mixpanel } from 'mixpanel-react-native'
import type { CreateProductAnalyticsClient } from './types'

export type { ProductAnalyticsClient } from './types'

export const createProductAnalyticsClient: CreateProductAnalyticsClient = token => {
  // No events of its own, and no native module.
  const mixpanel = new Mixpanel(token, false, false)
  return {
    isStarted: mixpanel.init(),
    track: (name, properties) => mixpanel.track(name, properties),
    identify: userId => void mixpanel.identify(userId),
    registerSuperProperties: properties => mixpanel.registerSuperProperties(properties),
    reset: () => mixpanel.reset(),
  }
}
