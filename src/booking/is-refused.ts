import { isRequestFailure } from '~/packages/service-access'

/** The service said no. A lost connection, a failing service and an expired sign-in leave open what it would say. */
export const isRefused = (error: unknown) =>
  isRequestFailure(error) && Number(error.status) >= 400 && Number(error.status) < 500 && error.status !== 401
