import { createHmac, randomInt, timingSafeEqual } from 'node:crypto'
import { upgradeWebSocket } from '@hono/node-server'
import type { WSContext } from 'hono/ws'

// The published protocol of the realtime service, version 7, as far as private channels need it.

const secret = 'only the local service signs with this'
const secondsOfSilence = 120

interface Listener {
  socket: WSContext
  channels: Set<string>
}

const listeners = new Map<string, Listener>()

/** `data` travels as JSON inside the JSON. */
const send = (socket: WSContext, event: string, data: unknown, channel?: string) =>
  socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data) }))

/** Proves that this socket may listen to this channel. */
export const signFor = (socketId: string, channel: string) =>
  `local:${createHmac('sha256', secret).update(`${socketId}:${channel}`).digest('hex')}`

const isSame = (one: string, other: string) =>
  one.length === other.length && timingSafeEqual(Buffer.from(one), Buffer.from(other))

/** Tells all who listen to a channel, such as "private-app.animal.7". Gives how many that were. */
export const tellChannel = (channel: string, event: string, data: unknown) => {
  const reached = [...listeners.values()].filter(({ channels }) => channels.has(channel))
  reached.forEach(({ socket }) => send(socket, event, data, channel))
  return reached.length
}

const readMessage = (text: string) => {
  try {
    return JSON.parse(text) as { event?: string; data?: { channel?: string; auth?: string } } | null
  } catch {
    return undefined
  }
}

export const answerListener = upgradeWebSocket(() => {
  const id = `${randomInt(1e9)}.${randomInt(1e9)}`
  const channels = new Set<string>()
  return {
    onOpen: (_event, socket) => {
      listeners.set(id, { socket, channels })
      send(socket, 'pusher:connection_established', { socket_id: id, activity_timeout: secondsOfSilence })
    },
    onClose: () => void listeners.delete(id),
    onMessage: ({ data: received }, socket) => {
      const { event, data } = readMessage(typeof received === 'string' ? received : '') ?? {}
      const channel = String(data?.channel)
      if (event === 'pusher:ping') send(socket, 'pusher:pong', {})
      if (event === 'pusher:unsubscribe') channels.delete(channel)
      if (event !== 'pusher:subscribe') return
      if (isSame(signFor(id, channel), String(data?.auth))) {
        channels.add(channel)
        send(socket, 'pusher_internal:subscription_succeeded', {}, channel)
      } else send(socket, 'pusher:subscription_error', { type: 'AuthError', status: 401 }, channel)
    },
  }
})
