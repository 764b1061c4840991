/*
 * Keeps the video rooms in memory and connects the owner's pages to them over WebSockets. A page
 * enters with a token for its appointment, gets the current picture and is then told of every
 * change. What the pages send is kept in the room for the clinic to read. When the last page
 * leaves, the room goes and an answered call ends, unless the connection counts as lost.
 */
import { upgradeWebSocket } from '@hono/node-server'
import { Hono } from 'hono'
import type { WSContext } from 'hono/ws'
import { readCallSecret } from '../tokens'
import { findLastCall } from './records'

interface Room {
  /** The owner's pages. */
  pages: Set<WSContext>
  /** What the vet shows; null until they join. */
  picture: string | null
  /** Nobody gets through until the connection is back. */
  isLost: boolean
  ownerSaid?: string
  isOwnerTyping?: boolean
}

interface Signal {
  type?: string
  data?: string
}

/**
 * Keyed by appointment id.
 */
const rooms = new Map<number, Room>()

/**
 * Creates the room on demand, so a picture shown before the owner enters waits there for the first
 * page.
 */
const roomOf = (appointmentId: number) => {
  const known = rooms.get(appointmentId)
  if (known) return known
  const room: Room = { pages: new Set(), picture: null, isLost: false }
  rooms.set(appointmentId, room)
  return room
}

/** The rooms in which an owner waits or talks. */
export const listRooms = () => [...rooms].filter(([, { pages, isLost }]) => pages.size > 0 || isLost)

const tell = ({ pages }: Room, message: object) => pages.forEach(page => page.send(JSON.stringify(message)))

/** Without one the vet leaves. */
export const showPicture = (appointmentId: number, picture: string | null) => {
  const room = roomOf(appointmentId)
  room.picture = picture
  tell(room, { event: 'room', picture })
}

export const signalOwner = (appointmentId: number, type: string, data: string) =>
  tell(roomOf(appointmentId), { event: 'signal', type, data })

/**
 * The flag has to be set before the pages close: `leave` then keeps the room and the call,
 * although no page remains. Codes from 4000 are the range WebSockets leave to applications.
 */
export const loseConnection = (appointmentId: number) => {
  const room = roomOf(appointmentId)
  room.isLost = true
  room.pages.forEach(page => page.close(4000))
}

/**
 * Tells nobody; it only lets pages in again when they reconnect.
 */
export const regainConnection = (appointmentId: number) => void (roomOf(appointmentId).isLost = false)

/** The session breaks for good, and the next call begins a new one. Gives how many pages were in it. */
export const breakSession = (appointmentId: number) => {
  const room = roomOf(appointmentId)
  // Sent while the room still has its pages; they aren't closed here, so the count below is of
  // those told.
  tell(room, { event: 'error', message: 'The session has failed' })
  rooms.delete(appointmentId)
  return room.pages.size
}

/**
 * Text that isn't JSON gives undefined instead of throwing, and so does a missing value, because
 * `String(undefined)` doesn't parse.
 */
const readJson = <Content>(text: unknown) => {
  try {
    return JSON.parse(String(text)) as Content
  } catch {
    return undefined
  }
}

const leave = (appointmentId: number, page: WSContext) => {
  const room = rooms.get(appointmentId)
  // A page that was refused was never in the set, so its closing changes nothing. With two pages
  // open, the first to close only leaves the set; the second ends the room.
  if (!room?.pages.delete(page) || room.pages.size > 0 || room.isLost) return
  rooms.delete(appointmentId)
  const call = findLastCall({ id: appointmentId })
  // A call that still rings stays as it is.
  if (call?.state === 'answered') call.state = 'ended'
}

const hear = (room: Room, { type, data }: Signal) => {
  if (type === 'customer-is-typing') room.isOwnerTyping = data === 'typing'
  // The chat data is itself JSON, so it is parsed a second time; if that fails, the earlier words
  // are cleared.
  if (type === 'customer-chat') room.ownerSaid = readJson<{ message: string }>(data)?.message
}

/** Stands for the video service. Its sessions are named by their appointment. */
export const videoRoomRoutes = new Hono().get(
  '/:id',
  upgradeWebSocket(async context => {
    // A path that isn't a number gives NaN, which equals no token's id, so entry is refused.
    const id = Number(context.req.param('id'))
    const mayEnter = (await readCallSecret(context.req.query('token') ?? '')) === id
    return {
      onOpen: (_event, page) => {
        const room = roomOf(id)
        if (!mayEnter) page.send(JSON.stringify({ event: 'error', message: 'This token is not for this session' }))
        if (!mayEnter || room.isLost) return page.close(4000)
        room.pages.add(page)
        // A page that joins late learns the current picture at once, without waiting for a change.
        page.send(JSON.stringify({ event: 'room', picture: room.picture }))
      },
      onMessage: ({ data }, page) => {
        const room = rooms.get(id)
        // Ignores pages that aren't in the room, such as those turned away on opening.
        if (room?.pages.has(page)) hear(room, readJson<Signal>(data) ?? {})
      },
      onClose: (_event, page) => leave(id, page),
    }
  }),
)
