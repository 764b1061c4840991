/*
 * Records attribution events in the browser once started with a token that isn't empty; links come
 * back as they are.
 */
import { record } from '../development-record'
import type { Attribution } from './types'

let isStarted = false

export const attribution: Attribution = {
  start: appToken => {
    isStarted = appToken !== ''
  },
  stop: () => {},
  trackEvent: eventToken => {
    if (isStarted) record('attribution', eventToken)
  },
  readInstallationId: () => {},
  resolveLink: link => Promise.resolve(link),
}
