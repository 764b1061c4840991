import type { InAppReview } from './types'

/** A web page has no shop that would ask. */
export const inAppReview: InAppReview = { isAvailable: () => Promise.resolve(false), request: () => Promise.resolve() }
