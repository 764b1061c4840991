export interface Shared {
  /** False when the owner picked nobody. */
  wasShared: boolean
  /** With what, where the phone tells. */
  activityType?: string
}

/** Hands a text to another application that the owner picks. */
export type ShareMessage = (message: string) => Promise<Shared>
