import { Hono, type Context } from 'hono'
import { features } from '../features'
import { Refusal } from '../refusal'
import { answerListener, signFor } from './hub'

const rules = features.flatMap(({ channels = {} }) => Object.entries(channels))

const mayListen = async (context: Context, channel: string) => {
  const [beginning, isAllowed] = rules.find(([known]) => channel.startsWith(known)) ?? []
  const id = channel.slice(beginning?.length)
  return isAllowed !== undefined && /^\d+$/.test(id) && (await isAllowed(context, Number(id)))
}

/** Live news: a socket at /app/<any key>, and the address that lets it listen to a private channel. */
export const realtimeRoutes = new Hono()
  .get('/app/:key', answerListener)
  .post('/api/v2/broadcasting/auth', async context => {
    const { socket_id: socketId, channel_name: channel } = await context.req.parseBody()
    if (typeof socketId !== 'string' || typeof channel !== 'string' || !(await mayListen(context, channel)))
      throw new Refusal(403, 'CHANNEL_REFUSED', 'This channel is not yours.')
    return context.json({ auth: signFor(socketId, channel) })
  })
