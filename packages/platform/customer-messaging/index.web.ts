import { record } from '../development-record'
import type { CustomerMessaging } from './types'

export const customerMessaging: CustomerMessaging = {
  start: () => {},
  changeUser: userId => record('customerMessaging', { userId }),
  logEvent: (name, properties) => record('customerMessaging', { name, properties }),
  clearUser: () => record('customerMessaging', { userId: null }),
}
