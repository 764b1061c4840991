import { isRequestFailure } from '~/packages/service-access'

/** Who wants a file removed that the service no longer has, has what they want. */
export const isGone = (error: unknown) => isRequestFailure(error) && error.status === 404
