import { Mixpanel } from 'mixpanel-react-native'
import type { CreateProductAnalyticsClient } from './types'

export type { ProductAnalyticsClient } from './types'

export const createProductAnalyticsClient: CreateProductAnalyticsClient = token => {
  // No events of its own, and no native module.
  const mixpanel = new Mixpanel(token, false, false)
  const isStarted = mixpanel.init()

  // What it is told before it has read its storage would be lost, the user and the super properties included.
  let done: Promise<unknown> = isStarted
  const inOrder = (work: () => unknown) => {
    done = done.then(work, work).catch(() => console.warn('Product analytics refused an event'))
  }

  return {
    isStarted,
    track: (name, properties) => inOrder(() => mixpanel.track(name, properties)),
    identify: userId => inOrder(() => mixpanel.identify(userId)),
    registerSuperProperties: properties => inOrder(() => mixpanel.registerSuperProperties(properties)),
    reset: () => inOrder(() => mixpanel.reset()),
  }
}
