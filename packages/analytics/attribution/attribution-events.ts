import { Config } from '~/packages/constants'
import { attribution } from '~/packages/platform/attribution'
import { featureConfigurations } from '~/packages/theme'
import { eventLists } from './event-tokens'

export const initializeAdjust = () => attribution.start(Config.ADJUST_APP_TOKEN)
export const unmountAdjust = () => attribution.stop()

/** Tells which campaign led to this step. Without keys, or for an event without a code, nothing is sent. */
export const sendEventAdjust = (name: string) => {
  if (!featureConfigurations.adjust.trackingEnabled || !Config.ADJUST_APP_TOKEN) return
  const token = eventLists[Config.ADJUST_EVENT_LIST_TARGET]?.[name]
  if (token) attribution.trackEvent(token)
}

export const completeProfileEvent = () => sendEventAdjust('complete_profile')
export const getSubscriptionClickEvent = () => sendEventAdjust('clicked_get_subscription')
