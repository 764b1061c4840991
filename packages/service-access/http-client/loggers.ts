/*
 * Handlers for the answers and failures of a client, to be passed to `interceptResponse`. Those
 * for failures throw the same failure again, so the caller's promise still rejects.
 */
import { allowedPath, Sentry } from '~/packages/monitoring'
import type { HttpAnswer, HttpFailure } from './client'

export const responseLogger = (answer: HttpAnswer) => {
  console.info(`Answered with ${answer.status}`)
  return answer
}

export const errorLogger = (failure: HttpFailure): never => {
  const { method, url } = failure.request
  // The address `rating?name=Ada` is logged as `rating`, which keeps what the query holds out of
  // the console.
  console.error(`${method.toUpperCase()} ${allowedPath(url)} failed with ${failure.response?.status ?? 'no answer'}`)
  throw failure
}

/**
 * Spread into the payload, a text or a list would add its characters or items under index numbers.
 */
const fieldsOf = (value: unknown) => (typeof value === 'object' && !Array.isArray(value) ? value : {})

/** Reports a failed request and lets it fail. */
export const errorInterceptor = (failure: HttpFailure): never => {
  const { request, response } = failure
  const { errorCode } = fieldsOf(response?.data) as { errorCode?: string }
  Sentry.captureException('A request failed', {
    extra: {
      method: request.method.toUpperCase(),
      errorCode,
      statusCode: response?.status,
      statusText: response?.statusText,
      url: request.url,
      payload: { ...fieldsOf(request.data), ...request.params },
    },
  })
  throw failure
}
