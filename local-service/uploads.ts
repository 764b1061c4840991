import { randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { receiveAsAsked } from './clinic/uploads'
import { notFound, Refusal } from './refusal'
import { createTable } from './tables'

interface StoredFile {
  ownerId: number
  /** Whoever knows it may read the file, as with the real store's signed addresses. */
  secret: string
  type: string
  bytes?: ArrayBuffer
  /** Until when the address takes the file. */
  openUntil: number
}

const files = createTable<StoredFile>()

const mostBytes = 200 * 1024 * 1024
const minutesOpen = 15

export const fileUrl = (context: Context, secret: string) => new URL(`/uploads/${secret}`, context.req.url).href

/** Keeps a file that came with a request. */
export const storeFile = (ownerId: number, file: File, bytes: ArrayBuffer) => {
  const stored = { ownerId, secret: randomUUID(), type: file.type, bytes, openUntil: 0 }
  files.push(stored)
  return stored.secret
}

/** Expects a file at an address of its own, which takes it once and without a token: `fileUrl` tells the address. */
export const expectFile = (ownerId: number, type: string) => {
  const secret = randomUUID()
  files.push({ ownerId, secret, type, openUntil: Date.now() + minutesOpen * 60_000 })
  return secret
}

export const hasArrived = (secret: string) => files.some(file => file.secret === secret && file.bytes !== undefined)

export const removeFile = (secret: string) => {
  const index = files.findIndex(file => file.secret === secret)
  if (index >= 0) files.splice(index, 1)
}

const findFile = (context: Context) => {
  const file = files.find(({ secret }) => secret === context.req.param('secret'))
  if (!file) throw notFound('file')
  return file
}

export const uploadRoutes = new Hono()
  .put('/:secret', async context => {
    const file = findFile(context)
    if (file.bytes || file.openUntil < Date.now())
      throw new Refusal(403, 'ADDRESS_EXPIRED', 'This address takes no file any more.')
    await receiveAsAsked(context, file.ownerId)
    const bytes = await context.req.arrayBuffer()
    if (bytes.byteLength === 0 || bytes.byteLength > mostBytes)
      throw new Refusal(422, 'FILE_REFUSED', 'The file is empty or too large.')
    file.bytes = bytes
    return context.body(null)
  })
  .get('/:secret', context => {
    const { bytes, type } = findFile(context)
    if (!bytes) throw notFound('file')
    // Never a page of this address, whatever the owner called it.
    const shown = /^(image|video)\/[\w.+-]+$/.test(type) && !type.includes('svg') ? type : 'application/octet-stream'
    return context.body(bytes, 200, { 'Content-Type': shown, 'X-Content-Type-Options': 'nosniff' })
  })
