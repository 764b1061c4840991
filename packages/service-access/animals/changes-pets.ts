import { animalsApi } from './animals-api'

interface Request {
  dispatch: (action: unknown) => unknown
  queryFulfilled: Promise<unknown>
}

/**
 * Spread into an endpoint of another client that changes pets when it succeeds: the pets have a cache of their own, which
 * knows nothing of it.
 */
export const changesPets = {
  onQueryStarted: async (_request: unknown, { dispatch, queryFulfilled }: Request) => {
    const isDone = await queryFulfilled.then(
      () => true,
      () => false,
    )
    if (isDone) dispatch(animalsApi.util.invalidateTags(['Animals']))
  },
}
