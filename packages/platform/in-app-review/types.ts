export interface InAppReview {
  isAvailable(): Promise<boolean>
  /** Whether the owner is really asked is up to the shop. */
  request(): Promise<void>
}
