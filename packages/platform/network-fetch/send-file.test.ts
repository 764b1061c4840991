/*
 * Checks with fake timers when `sendFile` resolves, gives up or is cancelled. Each test starts a
 * transfer, reaches it through `Transfer.last` and fires the events that a browser would.
 */
import { sendFile } from '.'

/** A transfer that a test moves by hand. */
class Transfer extends EventTarget {
  static last: Transfer
  upload = new EventTarget()
  sent?: unknown
  headers: string[] = []
  status = 200
  statusText = 'OK'
  responseText = '{"id":7}'
  /**
   * Begins as true, so that finding false later proves that `sendFile` has set it.
   */
  withCredentials = true
  open = jest.fn()
  /**
   * A real abort ends with `loadend` too, on which `sendFile` stops its timer.
   */
  abort = jest.fn(() => this.dispatchEvent(new Event('loadend')))
  getAllResponseHeaders = () => 'content-type: application/json\r\n'
  setRequestHeader = (name: string) => void this.headers.push(name)
  send = (body: unknown) => void (this.sent = body)

  constructor() {
    super()
    Transfer.last = this
  }
}

/**
 * One second short of the silence allowed: one step leaves a transfer alive, two without progress
 * lose it.
 */
const aMinute = () => jest.advanceTimersByTimeAsync(59_000)
const send = (signal?: AbortSignal) =>
  sendFile(new Request('https://files.example/video', { method: 'PUT', signal }), new Blob(['film']))

beforeEach(() => {
  jest.useFakeTimers()
  globalThis.XMLHttpRequest = Transfer as never
})
afterEach(() => jest.useRealTimers())

test('a file may take long as long as it moves', async () => {
  const sending = send()
  for (let minute = 0; minute < 3; minute++) {
    await aMinute()
    // Each progress event begins the time anew, so 177 seconds pass without a failure.
    Transfer.last.upload.dispatchEvent(new Event('progress'))
  }
  Transfer.last.dispatchEvent(new Event('load'))
  expect(await (await sending).json()).toEqual({ id: 7 })
  expect(Transfer.last.withCredentials).toBe(false)
})

test('a file that stands still is lost, and one that the owner takes back stops', async () => {
  // The expectation is attached before the clock moves; otherwise the rejection would come while
  // nobody handles it.
  const stuck = expect(send()).rejects.toThrow('Network request failed')
  await aMinute()
  await aMinute()
  await stuck
  expect(Transfer.last.abort).toHaveBeenCalled()

  const wish = new AbortController()
  const taken = expect(send(wish.signal)).rejects.toMatchObject({ name: 'AbortError' })
  wish.abort()
  await taken
  expect(Transfer.last.abort).toHaveBeenCalled()
})
