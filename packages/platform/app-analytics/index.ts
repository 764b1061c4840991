import { firebase } from '../firebase'
import type { AppAnalytics } from './types'

type Service = NonNullable<typeof firebase>['analytics']

/** It refuses some names and values, at once or later; an event is never worth a failed press. */
const send = async (work: (service: Service) => Promise<void>) => {
  if (!firebase) return
  try {
    await work(firebase.analytics)
  } catch {
    console.warn('App analytics refused an event')
  }
}

export const appAnalytics: AppAnalytics = {
  logEvent: (name, properties) => void send(({ getAnalytics, logEvent }) => logEvent(getAnalytics(), name, properties)),
  setUserProperty: (name, value) =>
    void send(({ getAnalytics, setUserProperty }) => setUserProperty(getAnalytics(), name, value)),
}
