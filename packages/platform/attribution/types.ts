export interface Attribution {
  start(appToken: string): void
  stop(): void
  trackEvent(eventToken: string): void
  /** Calls back with the service's id of this installation, as soon as there is one. */
  readInstallationId(onRead: (id: string) => void): void
  /** The long link behind a branded short link, or the link itself when there is nothing to resolve. */
  resolveLink(link: string): Promise<string>
}
