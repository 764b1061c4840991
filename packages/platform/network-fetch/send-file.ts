import { lostNetwork, watchSilence } from './silence'

const readHeaders = (lines: string) =>
  new Headers(
    lines
      .split(/\r?\n/)
      .filter(line => line.includes(':'))
      .map((line): [string, string] => [line.slice(0, line.indexOf(':')), line.slice(line.indexOf(':') + 1).trim()]),
  )

const mayHoldBody = (status: number) => ![204, 205, 304].includes(status)

/** Sends a file. Only this older way tells of its progress: a video may take minutes, as long as it moves. */
export const sendFile = (request: Request, body: FormData | Blob) =>
  new Promise<Response>((resolve, reject) => {
    const transfer = new XMLHttpRequest()
    const silence = watchSilence(() => {
      reject(lostNetwork())
      transfer.abort()
    })
    const cancel = () => {
      reject(request.signal.reason as Error)
      transfer.abort()
    }
    transfer.upload.addEventListener('progress', silence.heard)
    transfer.addEventListener('load', () => {
      const { status, statusText, responseText } = transfer
      const headers = readHeaders(transfer.getAllResponseHeaders())
      resolve(new Response(mayHoldBody(status) ? responseText : null, { status, statusText, headers }))
    })
    transfer.addEventListener('error', () => reject(lostNetwork()))
    transfer.addEventListener('loadend', () => {
      silence.end()
      request.signal.removeEventListener('abort', cancel)
    })

    transfer.open(request.method, request.url)
    transfer.withCredentials = false // a phone would send its cookies
    request.headers.forEach((value, name) => {
      // A form names the mark between its parts itself.
      if (name !== 'content-type' || !(body instanceof FormData)) transfer.setRequestHeader(name, value)
    })
    if (request.signal.aborted) return cancel()
    request.signal.addEventListener('abort', cancel)
    transfer.send(body)
  })
