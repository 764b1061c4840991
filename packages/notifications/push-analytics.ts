/*
 * Reports arrivals and presses of messages to analytics, after cutting their data down; a message
 * without data sends nothing.
 */
import { EventType, extractAnalyticsData, sendEventUnknownData } from '~/packages/analytics'
import { push, type PushData, type PushMessage } from '~/packages/platform/push'
import { onBackgroundMessage } from './push-listeners'

/** Of a message only its name and what it says for analytics leave the device. */
export const scrubData = (data: PushData) => ({ eventName: data.eventName, ...extractAnalyticsData(data) })

const track = ({ data }: PushMessage, type: EventType) => {
  if (data) sendEventUnknownData(scrubData(data), type)
}

export const handleNotificationAction = (notification: PushMessage) => track(notification, EventType.CLICK)

/**
 * Arrivals come by two ways, through the director in the background and through push.onMessage.
 * Call this once, or background arrivals count twice.
 */
export const setupAnalyticsNotificationListener = () => {
  const trackArrival = (message: PushMessage) => track(message, EventType.RECEIVE)
  onBackgroundMessage(trackArrival)
  push.onMessage(trackArrival)
}
