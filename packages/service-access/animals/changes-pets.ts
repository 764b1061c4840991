import { animalsApi } from './animals-api'
import { changesPrices, type RunningRequest } from './changes-prices'

/**
 * Spread into an endpoint of another client that changes pets when it succeeds: they have a cache of their own, which
 * knows nothing of it.
 */
export const changesPets = {
  onQueryStarted: async (_request: unknown, { dispatch, queryFulfilled }: RunningRequest) => {
    await queryFulfilled.then(
      () => dispatch(animalsApi.util.invalidateTags(['Animals'])),
      () => {}, // whoever asked is told
    )
  },
}

/** The same for one that changes what insures them. */
export const changesInsurance = {
  onQueryStarted: async (...running: Parameters<typeof changesPets.onQueryStarted>) => {
    await Promise.all([changesPets.onQueryStarted(...running), changesPrices.onQueryStarted(...running)])
  },
}
