import Braze from '@braze/react-native-sdk'
import type { CustomerMessaging } from './types'

let keys = { apiKey: '', endpoint: '' }

const initialize = () => Braze.initialize(keys.apiKey, keys.endpoint)

export const customerMessaging: CustomerMessaging = {
  start: given => {
    keys = given
    if (keys.apiKey) initialize()
  },
  changeUser: userId => {
    if (keys.apiKey) Braze.changeUser(userId)
  },
  logEvent: (name, properties) => {
    if (keys.apiKey) Braze.logCustomEvent(name, properties)
  },
  clearUser: () => {
    if (!keys.apiKey) return
    // A known user can't become nobody again; only a fresh start gives that.
    Braze.wipeData()
    Braze.enableSDK()
    initialize()
  },
}
