/*
 * Wraps a Pusher client that may still be loading. Each operation waits for the one `connection`
 * promise, so calls made meanwhile run later in their order. Without a key or base address, or
 * after a failed load, the promise holds undefined and the calls do nothing.
 */
import type Pusher from 'pusher-js'
import type { Options } from 'pusher-js'
import type { RealtimeSettings, WebsocketService } from './types'

const DEFAULT_CLUSTER = 'eu'

/** The library is loaded with the first connection, as few owners wait for news. */
export const connectWith =
  (load: () => Promise<typeof Pusher>, transport: Partial<Options> = {}) =>
  ({ apiKey, baseUrl, jwt, cluster = DEFAULT_CLUSTER }: RealtimeSettings): WebsocketService => {
    let isOver = !apiKey || !baseUrl

    const open = async () => {
      const Client = await load()
      // `disconnect` may have been called during the load; then no client is made and no
      // connection opens.
      if (isOver) return undefined
      return new Client(apiKey, {
        cluster,
        ...transport,
        channelAuthorization: {
          transport: 'ajax',
          endpoint: `${baseUrl}/api/v2/broadcasting/auth`,
          // `jwt` is the one given at creation, so a new token needs a new service.
          headersProvider: () => ({ Authorization: `Bearer ${jwt}` }),
        },
      })
    }
    const connection = isOver ? Promise.resolve(undefined) : open().catch(() => undefined)

    return {
      subscribe: (channel, event, callback) =>
        void connection.then(client => client?.subscribe(channel).bind(event, callback)),
      unsubscribeChannel: channel => void connection.then(client => client?.unsubscribe(channel)),
      disconnect: () => {
        isOver = true
        void connection.then(client => client?.disconnect())
      },
    }
  }
