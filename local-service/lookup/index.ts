import { Hono } from 'hono'
import type { Feature } from '../feature'
import { insurerSection } from './insurer-section'
import { partnerRoutes } from './partners'

export const lookup: Feature = { clinic: [insurerSection], routes: new Hono().route('/api/v2/partners', partnerRoutes) }
