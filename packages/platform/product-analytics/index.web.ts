/*
 * Hands events to `record` and not to an analytics service, with the super properties held in
 * memory.
 */
import { record } from '../development-record'
import type { CreateProductAnalyticsClient } from './types'

export const createProductAnalyticsClient: CreateProductAnalyticsClient = () => {
  let superProperties: Record<string, unknown> = {}
  return {
    isStarted: Promise.resolve(),
    // An event's own property wins over a super property of the same name.
    track: (name, properties) =>
      record('productAnalytics', { name, properties: { ...superProperties, ...properties } }),
    // The user is one more super property, so `reset` forgets both at once.
    identify: userId => void (superProperties = { ...superProperties, distinct_id: userId }),
    registerSuperProperties: properties => void (superProperties = { ...superProperties, ...properties }),
    reset: () => void (superProperties = {}),
  }
}
