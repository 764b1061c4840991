import type { FetchArgs } from '@reduxjs/toolkit/query/react'
import type { RequestFailure } from './base-query'
import { ASKED_ANEW, NO_ANSWER } from './request-failures'

/** How long each try may go without an answer. The later ones suit a slow network, too. */
const TRIES_MS = [4000, 8000, 16_000]

interface Answer {
  data?: unknown
  error?: RequestFailure
}

/**
 * For a change that the service carries out once, however often it is asked to, or that does no harm when made twice. A
 * line that hangs often works at the next try; and as long as one try is answered, nobody hears of those that weren't.
 */
export const askUntilAnswered = async (
  request: FetchArgs,
  ask: (request: FetchArgs) => Answer | PromiseLike<Answer>,
) => {
  for (const timeout of TRIES_MS) {
    const { data = null, error } = await ask({ ...request, timeout })
    if (!error) return { data }
    if (typeof error.status === 'number' || error === ASKED_ANEW) return { error }
  }
  return { error: NO_ANSWER }
}
