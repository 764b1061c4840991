export interface CustomerMessaging {
  start(keys: { apiKey: string; endpoint: string }): void
  changeUser(userId: string): void
  logEvent(name: string, properties?: Record<string, string | number | boolean>): void
  /** At sign-out: the next owner of the device is nobody yet. */
  clearUser(): void
}
