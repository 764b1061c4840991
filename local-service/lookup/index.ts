import { Hono } from 'hono'
import type { Feature } from '../feature'
import { partnerRoutes } from './partners'

export const lookup: Feature = { routes: new Hono().route('/api/v2/partners', partnerRoutes) }
