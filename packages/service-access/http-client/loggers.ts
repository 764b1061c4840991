import { Sentry } from '~/packages/monitoring'
import type { HttpAnswer, HttpFailure } from './client'

/** What may be logged of a request: never what it carries. */
const pathOf = (url: string) => url.split('?')[0]

export const responseLogger = (answer: HttpAnswer) => {
  console.info(`Answered with ${answer.status}`)
  return answer
}

export const errorLogger = (failure: HttpFailure): never => {
  const { method, url } = failure.request
  console.error(`${method.toUpperCase()} ${pathOf(url)} failed with ${failure.response?.status ?? 'no answer'}`)
  throw failure
}

const fieldsOf = (value: unknown) => (typeof value === 'object' && !Array.isArray(value) ? value : {})

/** Reports a failed request and lets it fail. */
export const errorInterceptor = (failure: HttpFailure): never => {
  const { request, response } = failure
  const { message = '' } = fieldsOf(response?.data) as { message?: string }
  Sentry.captureException(new Error(`${message}: ${request.url}`), {
    extra: {
      statusCode: response?.status,
      statusText: response?.statusText,
      url: request.url,
      payload: { ...fieldsOf(request.data), ...request.params },
    },
  })
  throw failure
}
