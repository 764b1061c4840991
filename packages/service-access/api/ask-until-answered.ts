import type { FetchArgs } from '@reduxjs/toolkit/query/react'
import { ASKED_ANEW, NO_ANSWER } from './request-failures'

/** How long each try may go without an answer. The later ones suit a slow network, too. */
const TRIES_MS = [4000, 8000, 16_000]

/**
 * A line that hangs often works at the next try; and as long as one try is answered, nobody hears of those that weren't.
 */
export const askUntilAnswered = async <Answer extends { error?: { status: unknown } }>(
  request: FetchArgs,
  ask: (request: FetchArgs) => Promise<Answer>,
) => {
  for (const timeout of TRIES_MS) {
    const answer = await ask({ ...request, timeout })
    if (!answer.error || typeof answer.error.status === 'number' || answer.error === ASKED_ANEW) return answer
  }
  return { error: NO_ANSWER }
}
