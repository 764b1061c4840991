export interface RealtimeSettings {
  /** The realtime service's key. Without one nothing is heard, except in the browser, where the local service answers. */
  apiKey: string
  /** The service that says who may listen to a private channel. */
  baseUrl: string
  /** The bearer token for that question. */
  jwt: string
  cluster?: string
}

/** Its failures stay inside: who listens simply hears nothing. */
export interface WebsocketService {
  /** The callback gets the record of every such event on the channel. */
  subscribe<Event extends object>(channel: string, event: string, callback: (event: Event) => void): void
  unsubscribeChannel(channel: string): void
  disconnect(): void
}
