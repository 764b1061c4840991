/*
 * Notes events in the development record; user properties are dropped.
 */
import { record } from '../development-record'
import type { AppAnalytics } from './types'

export const appAnalytics: AppAnalytics = {
  logEvent: (name, properties) => record('appAnalytics', { name, properties }),
  setUserProperty: () => {},
}
