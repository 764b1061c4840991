interface Failure {
  status?: unknown
  data?: unknown
}

const asFailure = (error: unknown) => Object(error) as Failure

/** The service's own word for why a journey can't begin or go on. */
export const getNodeErrorCode = (error: unknown) => (Object(asFailure(error).data) as { code?: unknown }).code

/** There is no journey for this service. */
export const isTriageStartError = (error: unknown) => getNodeErrorCode(error) === 'TRIAGE_VERSION_NOT_FOUND'

/** The journey has begun, but can't go on. */
export const isTriageSubmitError = (error: unknown) =>
  ['TRIAGE_NEXT_NODE_NOT_FOUND', 'TRIAGE_NEXT_NOT_POSSIBLE'].includes(String(getNodeErrorCode(error)))

export const isNetworkError = (error: unknown) => asFailure(error).status === 'FETCH_ERROR'
