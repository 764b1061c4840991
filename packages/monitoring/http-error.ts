export const HttpStatus = {
  /** A request that got no answer. */
  UNKNOWN: 0,
  UNAUTHORIZED: 401,
  UNPROCESSABLE_ENTITY: 422,
} as const

interface HttpErrorExtra {
  statusCode?: number
  statusText?: string
  url?: string
  errorCode?: string
  payload: Record<string, unknown>
}

const ignoredStatuses: number[] = [HttpStatus.UNPROCESSABLE_ENTITY, HttpStatus.UNKNOWN]
const sensitiveKeys = ['email', 'ssn', 'password']

/** Decides which failed requests are reported, and takes personal data out of what they sent. */
export const HttpError = {
  instanceOfHttpErrorExtras: (extra: object): extra is HttpErrorExtra => 'payload' in extra,

  /** The event to send, or null to drop it. */
  handle: <Event extends { extra: HttpErrorExtra }>(event: Event): Event | null => {
    const { statusCode, payload } = event.extra
    if (!statusCode || ignoredStatuses.includes(statusCode)) return null
    for (const key of sensitiveKeys) delete payload[key]
    return event
  },
}
