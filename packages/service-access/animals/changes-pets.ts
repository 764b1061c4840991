import { animalsApi } from './animals-api'
import { changesPrices, type RunningRequest } from './changes-prices'

/**
 * Spread into an endpoint of another client that changes pets when it succeeds, their insurance included: the pets have a
 * cache of their own, which knows nothing of it.
 */
export const changesPets = {
  onQueryStarted: async (request: unknown, running: RunningRequest) => {
    const { dispatch, queryFulfilled } = running
    void changesPrices.onQueryStarted(request, running)
    await queryFulfilled.then(
      () => dispatch(animalsApi.util.invalidateTags(['Animals'])),
      () => {}, // whoever asked is told
    )
  },
}
