import { browserStorage } from './browser-storage'
import { localService } from './local-service'
import type { PushMessage } from './push/types'
import { randomUuid } from './random'

/** What the local service sends: a push message, a link that something on the device opened, or that an owner's cards changed. */
type Sent = { message: PushMessage } | { link: string } | { cardsOf: string }

const RECONNECT_MS = 2000
const storage = browserStorage('push')
const listeners = new Set<(sent: Sent) => void>()
let socket: WebSocket | undefined

/** Names this browser to the local service, as the messaging service's token names a phone. */
export const getChannelToken = () => {
  const token = storage.get('token') ?? randomUuid()
  storage.set('token', token)
  return token
}

const connect = () => {
  const opened = new WebSocket(`${localService.replace('http', 'ws')}/push?token=${getChannelToken()}`)
  opened.onmessage = ({ data }) => {
    const sent = JSON.parse(String(data)) as Sent
    listeners.forEach(listener => listener(sent))
  }
  opened.onclose = () => setTimeout(connect, RECONNECT_MS)
  socket = opened
}

export const renewChannelToken = () => {
  storage.remove('token')
  socket?.close()
}

export const onSent = (listener: (sent: Sent) => void) => {
  if (!socket) connect()
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
