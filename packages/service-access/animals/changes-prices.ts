import { quilmarApi } from '../api/quilmar-api'

export interface RunningRequest {
  dispatch: (action: unknown) => unknown
  queryFulfilled: Promise<unknown>
}

/** Spread into an endpoint that changes a pet's insurance when it succeeds: what the insurer pays the owner doesn't. */
export const changesPrices = {
  onQueryStarted: async (_request: unknown, { dispatch, queryFulfilled }: RunningRequest) => {
    await queryFulfilled.then(
      () => dispatch(quilmarApi.util.invalidateTags(['Prices'])),
      () => {}, // whoever asked is told
    )
  },
}
