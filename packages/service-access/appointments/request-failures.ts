/** `errorCode` of the answer when somebody cancelled before. */
export const AppointmentCancelErrorCode = { ALREADY_CANCELLED: 'APPOINTMENT_IS_CANCELLED' } as const

const has = <Key extends string>(value: unknown, key: Key): value is Record<Key, unknown> =>
  typeof value === 'object' && value !== null && key in value

export const hasErrorProperty = (value: unknown): value is { error: unknown } => has(value, 'error')

export const hasDataProperty = (value: unknown): value is { data: unknown } => has(value, 'data')

export const isRequestFailure = (value: unknown): value is { status: unknown } => has(value, 'status')

/** The request got no answer. */
export const isNetworkRequestFailure = (value: unknown) =>
  isRequestFailure(value) &&
  (value.status === 'FETCH_ERROR' || value.status === 'TIMEOUT_ERROR') &&
  hasErrorProperty(value) &&
  /network request failed/i.test(String(value.error))

/** The service refused the request and says why. */
export const isAppointmentApiError = (value: unknown): value is { data: { errorCode: unknown } } =>
  hasDataProperty(value) && has(value.data, 'errorCode')

export const isAlreadyCancelledError = (value: unknown) =>
  isAppointmentApiError(value) && value.data.errorCode === AppointmentCancelErrorCode.ALREADY_CANCELLED
