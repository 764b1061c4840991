export interface Shared {
  /** False when the owner picked nobody. */
  wasShared: boolean
  /** With what, where the phone tells. */
  activityType?: string
}

/** Hands a text to another application that the owner picks. */
export type ShareMessage = (message: string) => Promise<Shared>

export interface SharedFile {
  /** With its ending, which tells other applications what it is. */
  name: string
  /** A data URL. */
  url: string
}

/** Hands a file to another application that the owner picks, or to the phone's own files. A browser saves it. */
export type ShareFile = (file: SharedFile) => Promise<void>
