import { lostNetwork, watchSilence } from './silence'
import { unkept } from './unkept'

export { isLostNetwork, lostNetwork } from './silence'
export { sendFile } from './send-file'

/** Reads along, so that a long answer may take its time. */
const followAnswer = async (answer: Response, heard: () => void) => {
  const reader = answer.clone().body?.getReader()
  while (reader && !(await reader.read()).done) heard()
}

/**
 * The one way to ask the network. A request that gets no answer fails as one without a network does, and is not sent
 * again: the service may have carried it out. Answers tell of an owner, so the disk keeps none, unless `cache` says that it
 * may. Cookies are those of the sign-in page, and stay there.
 */
export const networkFetch: typeof fetch = async (input, init) => {
  const wish = init?.signal ?? (input instanceof Request ? input.signal : undefined)
  const request = new AbortController()
  const cancel = () => request.abort(wish?.reason)
  if (wish?.aborted) cancel()
  wish?.addEventListener('abort', cancel)

  const silence = watchSilence(() => request.abort(lostNetwork()))
  try {
    const unlessKept = init?.cache ? undefined : unkept(input, init)
    const answer = await fetch(input, { credentials: 'omit', ...init, ...unlessKept, signal: request.signal })
    silence.heard()
    void followAnswer(answer, silence.heard)
      .catch(() => {}) // whoever reads the answer is told
      .finally(silence.end)
    return answer
  } catch (error) {
    silence.end()
    throw wish?.aborted ? error : lostNetwork(error)
  }
}
