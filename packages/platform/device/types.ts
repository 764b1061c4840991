export interface Device {
  /** The application's bundle identifier; an empty text when the system tells none. */
  appId: string
  /** The version name, such as "2.41.0". */
  version: string
  buildNumber: string
}
