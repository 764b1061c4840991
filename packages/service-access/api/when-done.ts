interface RunningRequest {
  dispatch: (action: unknown) => unknown
  queryFulfilled: Promise<unknown>
}

/** Spread into an endpoint: these actions follow when it succeeds. */
export const whenDone = (...actions: unknown[]) => ({
  onQueryStarted: async (_request: unknown, { dispatch, queryFulfilled }: RunningRequest) => {
    await queryFulfilled.then(
      () => actions.forEach(action => dispatch(action)),
      () => {}, // whoever asked is told
    )
  },
})
