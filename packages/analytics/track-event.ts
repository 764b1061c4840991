import { Config } from '~/packages/constants'
import { appAnalytics } from '~/packages/platform/app-analytics'
import { extractStringData, pascalToSnake } from './event-data'
import { logEventMixpanel } from './product-analytics'
import { TOAST_ALERTS } from './toast-alerts'

type Properties = Record<string, unknown>

/** What happened to a push message. */
export const EventType = { RECEIVE: 'receive', CLICK: 'click' } as const
export type EventType = (typeof EventType)[keyof typeof EventType]

const send = (eventName: string, eventData: Properties) => {
  appAnalytics.logEvent(eventName, eventData)
  logEventMixpanel({ eventName, eventData })
  if (TOAST_ALERTS.isEnabled())
    TOAST_ALERTS.trigger?.({ type: 'analytics-event', eventName, eventData, showCloseIcon: true })
}

/** The one way in which the application records what an owner does. */
export const handleEventTracker = (eventName: string, properties?: Properties) => {
  if (Config.E2E) return
  send(eventName, extractStringData({ eventName, ...properties }))
}

export const trackingEvent = (eventName: string) => handleEventTracker(eventName)

/** Records an event that a push message names. */
export const sendEventUnknownData = (data?: Properties, suffix?: EventType) => {
  if (Config.E2E || typeof data?.eventName !== 'string') return
  const name = pascalToSnake(data.eventName)
  send(suffix ? `${name}_${suffix}` : name, extractStringData(data))
}
