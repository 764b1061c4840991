import { Hono } from 'hono'
import type { Feature } from '../feature'
import { callEventRoutes } from './call-events'
import { callsSection } from './calls-section'
import { ratingRoutes } from './ratings'

export const consultation: Feature = {
  routes: new Hono().route('/api/appointments', callEventRoutes).route('/api/v2/appointments', ratingRoutes),
  clinic: [callsSection],
}
