import { hasDataProperty, hasProperty } from '../api/request-failures'

/** `errorCode` of the answer when somebody cancelled before. */
export const AppointmentCancelErrorCode = { ALREADY_CANCELLED: 'APPOINTMENT_IS_CANCELLED' } as const

/** The service refused the request and says why. */
export const isAppointmentApiError = (value: unknown): value is { data: { errorCode: unknown } } =>
  hasDataProperty(value) && hasProperty(value.data, 'errorCode')

export const isAlreadyCancelledError = (value: unknown) =>
  isAppointmentApiError(value) && value.data.errorCode === AppointmentCancelErrorCode.ALREADY_CANCELLED
