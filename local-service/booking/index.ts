import { Hono } from 'hono'
import type { Feature } from '../feature'
import { queueSection } from './queue-section'
import { queueRoutes } from './queues'
import { slotRoutes } from './slots'

export const booking: Feature = {
  clinic: [queueSection],
  routes: new Hono().route('/api/v2/slots', slotRoutes).route('/api/v2/queues/appointments', queueRoutes),
}
