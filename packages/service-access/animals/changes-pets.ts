import { whenDone } from '../api/when-done'
import { animalsApi } from './animals-api'
import { pricesChanged } from './changes-prices'

const petsChanged = animalsApi.util.invalidateTags(['Animals'])

/**
 * Spread into an endpoint of another client that changes pets when it succeeds: they have a cache of their own, which
 * knows nothing of it.
 */
export const changesPets = whenDone(petsChanged)

/** The same for one that changes what insures them. */
export const changesInsurance = whenDone(petsChanged, pricesChanged)
