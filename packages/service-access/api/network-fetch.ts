const NETWORK_FAILURE = 'Network request failed'

/** Every browser has its own words for a lost network; here it reads as on a phone, which the dialogs look for. */
export const networkFetch: typeof fetch = async (input, init) => {
  try {
    return await fetch(input, init)
  } catch (error) {
    const wasAborted = error instanceof Error && error.name === 'AbortError'
    if (wasAborted) throw error
    throw new TypeError(NETWORK_FAILURE, { cause: error })
  }
}
