import { networkFetch } from '~/packages/platform/network-fetch'
import { toQueryText } from '../api/query-text'

export interface HttpRequest {
  method: string
  /** Relative to the client's base. */
  url: string
  /** Sent as JSON. */
  data?: unknown
  params?: Record<string, unknown> | null
  headers?: Record<string, string>
}

export interface HttpAnswer {
  status: number
  statusText: string
  data: unknown
  headers: Headers
}

/** A request that the service refused, or that got no answer. */
export class HttpFailure extends Error {
  constructor(
    readonly request: HttpRequest,
    readonly response?: HttpAnswer,
    cause?: unknown,
  ) {
    super(response ? `The service answered with ${response.status}` : 'Network request failed', { cause })
  }
}

type Interceptor<In, Out = In> = (value: In) => Out | Promise<Out>

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

const addressOf = (baseUrl: string, { url, params }: HttpRequest) => {
  const query = toQueryText(params ?? {})
  return `${baseUrl.replace(/\/$/, '')}/${url.replace(/^\//, '')}${query && `?${query}`}`
}

/** One client with a base and headers of its own. */
export const createClient = () => {
  const headers: Record<string, string> = {}
  const requestInterceptors: Interceptor<HttpRequest>[] = []
  const answerInterceptors: [Interceptor<HttpAnswer>, Interceptor<HttpFailure, HttpAnswer>][] = []
  let baseUrl = ''

  const send = async (request: HttpRequest): Promise<HttpAnswer> => {
    if (!baseUrl) throw new HttpFailure(request) // the token must not go to whatever stands behind a bare path
    const hasBody = request.data !== undefined && request.data !== null
    const lose = (cause: unknown): never => {
      throw new HttpFailure(request, undefined, cause)
    }
    const response = await networkFetch(addressOf(baseUrl, request), {
      method: request.method.toUpperCase(),
      headers: { ...(hasBody && { 'Content-Type': 'application/json' }), ...headers, ...request.headers },
      body: hasBody ? JSON.stringify(request.data) : undefined,
    }).catch(lose)
    const { status, statusText } = response
    const answer = { status, statusText, data: parse(await response.text().catch(lose)), headers: response.headers }
    if (!response.ok) throw new HttpFailure(request, answer)
    return answer
  }

  return {
    headers,
    requestInterceptors,
    answerInterceptors,
    setBaseUrl: (url: string) => void (baseUrl = url),
    request: async (request: HttpRequest): Promise<HttpAnswer> => {
      let outgoing = request
      for (const intercept of requestInterceptors) outgoing = await intercept(outgoing)
      let outcome = send(outgoing)
      for (const [onAnswer, onFailure] of answerInterceptors) outcome = outcome.then(onAnswer, onFailure)
      return outcome
    },
  }
}
