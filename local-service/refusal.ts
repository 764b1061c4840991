import type { ErrorHandler } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** What the service won't do, in its own form: the application compares `errorCode` and may show `message`. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly errorCode: string,
    message: string,
  ) {
    super(message)
  }
}

export const notFound = (what: string) => new Refusal(404, 'NOT_FOUND', `There is no such ${what}.`)

export const answerError: ErrorHandler = (error, context) => {
  if (error instanceof Refusal)
    return context.json({ message: error.message, errorCode: error.errorCode }, error.status)
  console.error(error)
  return context.json({ message: 'Something went wrong.', errorCode: 'INTERNAL_ERROR' }, 500)
}
