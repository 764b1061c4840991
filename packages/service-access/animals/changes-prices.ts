import { quilmarApi } from '../api/quilmar-api'
import { whenDone } from '../api/when-done'

export const pricesChanged = quilmarApi.util.invalidateTags(['Prices'])

/** Spread into an endpoint that changes a pet's insurance when it succeeds: what the insurer pays the owner doesn't. */
export const changesPrices = whenDone(pricesChanged)
