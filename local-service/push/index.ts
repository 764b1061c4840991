import { Hono } from 'hono'
import type { Feature } from '../feature'
import { pushSections } from './clinic'
import { pushTokenRoutes } from './tokens'

export const push: Feature = {
  routes: new Hono().route('/api/v2/push-notifications/token', pushTokenRoutes),
  clinic: pushSections,
}
