export interface ProductAnalyticsClient {
  /** Ends when the client has started; events from before are kept and sent. */
  isStarted: Promise<void>
  track(name: string, properties?: Record<string, unknown>): void
  identify(userId: string): void
  /** Sent with every later event. */
  registerSuperProperties(properties: Record<string, unknown>): void
  /** Forgets the user and the super properties. */
  reset(): void
}

export type CreateProductAnalyticsClient = (token: string) => ProductAnalyticsClient
