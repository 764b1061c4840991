import { Hono } from 'hono'
import type { Feature } from '../feature'
import { pushSections } from './clinic'
import { pushSettingRoutes } from './settings'
import { pushTokenRoutes } from './tokens'

export const push: Feature = {
  routes: new Hono()
    .route('/api/v2/push-notifications/token', pushTokenRoutes)
    .route('/api/v2/push-notifications', pushSettingRoutes),
  clinic: pushSections,
}
