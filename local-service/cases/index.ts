import { Hono } from 'hono'
import type { Feature } from '../feature'
import { journalRoutes } from './journals'

export const cases: Feature = { routes: new Hono().route('/api/v2/journals', journalRoutes) }
