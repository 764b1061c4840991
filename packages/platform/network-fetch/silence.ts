/** So long a request may go without a sign of life; then its connection counts as lost. */
const SILENCE_MS = 60_000

/** Reads as on a phone, which the dialogs look for: every browser has its own words for it. */
export const lostNetwork = (cause?: unknown) => new TypeError('Network request failed', { cause })

/** Also of a failure that has passed the store, where only the words of the error are left. */
export const isLostNetwork = (failure: unknown) => {
  const { error, message } = Object(failure) as { error?: unknown; message?: unknown }
  return /network request failed/i.test(String(error ?? message))
}

/** Calls back after a silence. Each sign of life, told with `heard`, begins the time anew. */
export const watchSilence = (onSilence: () => void) => {
  let timer = setTimeout(onSilence, SILENCE_MS)
  const end = () => clearTimeout(timer)
  const heard = () => {
    end()
    timer = setTimeout(onSilence, SILENCE_MS)
  }
  return { heard, end }
}
