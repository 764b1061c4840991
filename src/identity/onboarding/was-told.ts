import { isNetworkRequestFailure, isRequestFailure } from '~/packages/service-access'

/** A lost network, a failing service and an expired sign-in open their dialogs by themselves. */
export const wasTold = (error: unknown) =>
  isNetworkRequestFailure(error) || (isRequestFailure(error) && (error.status === 401 || Number(error.status) >= 500))
