import type { RequestTiming } from './types'

// The browser times each request by itself: see its developer tools.
export const requestTiming: RequestTiming = {
  start: () => Promise.resolve({ stop: () => Promise.resolve() }),
}
