import { Hono } from 'hono'
import type { Feature } from '../feature'
import { journeySection } from './journey-section'
import { lowestPriceRoutes, serviceRoutes } from './services'
import { triageRoutes } from './triage'

export const services: Feature = {
  routes: new Hono()
    .route('/api/v2/service', serviceRoutes)
    .route('/api/v2/triage', triageRoutes)
    .route('/api/v2/payments/price/lowest', lowestPriceRoutes),
  clinic: [journeySection],
}
