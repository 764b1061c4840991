import { Hono } from 'hono'
import type { Feature } from '../feature'
import { lowestPriceRoutes, serviceRoutes } from './services'

export const services: Feature = {
  routes: new Hono().route('/api/v2/service', serviceRoutes).route('/api/v2/payments/price/lowest', lowestPriceRoutes),
}
