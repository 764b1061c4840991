export interface AppAnalytics {
  logEvent(name: string, properties?: Record<string, unknown>): void
  /** null takes the property away. */
  setUserProperty(name: string, value: string | null): void
}
