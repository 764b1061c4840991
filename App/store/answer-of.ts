/** The service's answer to the request that an action tells of, also to a failed one. Without a network there is none. */
export const answerOf = (action: unknown) =>
  (action as { meta?: { baseQueryMeta?: { response?: Response } } } | null)?.meta?.baseQueryMeta?.response
