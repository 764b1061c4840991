/*
 * Passes attribution calls to Adjust, and skips events, ids and links until a start with a token
 * has succeeded.
 */
import { Adjust, AdjustConfig, AdjustDeeplink, AdjustEvent } from 'react-native-adjust'
import type { Attribution } from './types'

let isStarted = false

export const attribution: Attribution = {
  start: appToken => {
    if (!appToken) return
    const config = new AdjustConfig(appToken, AdjustConfig.EnvironmentProduction)
    config.setLogLevel(AdjustConfig.LogLevelVerbose)
    Adjust.initSdk(config)
    isStarted = true
  },
  stop: () => Adjust.componentWillUnmount(),
  trackEvent: eventToken => {
    if (isStarted) Adjust.trackEvent(new AdjustEvent(eventToken))
  },
  readInstallationId: onRead => {
    if (isStarted) Adjust.getAdid(id => id && onRead(id))
  },
  resolveLink: link =>
    new Promise(resolve => {
      // Without a start nothing would resolve the link, so the caller gets it back at once and
      // isn't left waiting.
      if (!isStarted) return resolve(link)
      Adjust.processAndResolveDeeplink(new AdjustDeeplink(link), resolved => resolve(resolved ?? link))
    }),
}
