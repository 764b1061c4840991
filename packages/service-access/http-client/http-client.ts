/*
 * Wraps a client from `createClient` in settings that can be chained. Headers, base address and
 * interceptors are stored on that inner client, and `makeRequest` hands the request straight to
 * it. Each instance creates its own, so an authorization header set on one doesn't reach another.
 */
import { createClient, type HttpAnswer, type HttpFailure, type HttpRequest } from './client'
import { API_INTL_URL_DEV, hostOfEnvironment, onPlatform } from './hosts'
import { errorLogger, responseLogger } from './loggers'

/** For the few calls whose answer nobody waits for. Every setting returns the client. */
export class HttpClient {
  readonly client = createClient()
  /**
   * A copy for `getBaseUrl` and `setApiPlatform`. Change it through `setBaseUrl` alone, or
   * requests go on using the former address.
   */
  baseUrl = API_INTL_URL_DEV

  /**
   * A name without a host of its own, such as the default, gets the development address.
   */
  constructor(environment = 'development') {
    this.setBaseUrl(this.setDefaultBaseUrl(environment))
  }

  makeRequest = (request: HttpRequest) => this.client.request(request)
  getClient = () => this.client
  getBaseUrl = () => this.baseUrl
  getAuthHeader = () => this.client.headers.Authorization
  /** The address of an environment; it sets nothing. */
  setDefaultBaseUrl = (environment: string) => hostOfEnvironment(environment)

  setHeader(name: string, value: string) {
    this.client.headers[name] = value
    return this
  }

  setAuthHeader(token: string) {
    return this.setHeader('Authorization', `Bearer ${token}`)
  }

  setBaseUrl(url: string) {
    this.baseUrl = url
    this.client.setBaseUrl(url)
    return this
  }

  setApiPlatform(platform: 'SE' | 'INTL' = 'INTL') {
    return this.setBaseUrl(onPlatform(this.baseUrl, platform))
  }

  interceptRequest(intercept: (request: HttpRequest) => HttpRequest | Promise<HttpRequest>) {
    this.client.requestInterceptors.push(intercept)
    return this
  }

  interceptResponse(
    onAnswer: (answer: HttpAnswer) => HttpAnswer | Promise<HttpAnswer>,
    onFailure: (failure: HttpFailure) => HttpAnswer | Promise<HttpAnswer>,
  ) {
    this.client.answerInterceptors.push([onAnswer, onFailure])
    return this
  }

  logResponse() {
    return this.interceptResponse(responseLogger, errorLogger)
  }
}

export const useHttpClient = (environment?: string) => new HttpClient(environment)

/** The base of classes that wrap a part of the service. */
export class ApiTemplate {
  protected readonly client: HttpClient

  constructor(environment?: string) {
    this.client = new HttpClient(environment)
  }
}
