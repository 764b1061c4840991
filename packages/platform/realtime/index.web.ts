/*
 * Points the Pusher client of a browser at the local service.
 */
import { localService } from '../local-service'
import { connectWith } from './connect'
import type { RealtimeSettings } from './types'

const { hostname, port } = new URL(localService)

/**
 * `wsHost` replaces the host that the library would derive from the cluster, and `ws` alone keeps
 * it from falling back to HTTP.
 */
const connect = connectWith(async () => (await import('pusher-js')).default, {
  wsHost: hostname,
  wsPort: Number(port),
  forceTLS: false,
  enabledTransports: ['ws'],
})

/** The local service takes any key. */
export const createPusherWebsocket = (settings: RealtimeSettings) =>
  connect({ ...settings, apiKey: settings.apiKey || 'local' })
