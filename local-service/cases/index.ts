import { Hono } from 'hono'
import type { Feature } from '../feature'
import { journalSection } from './journal-section'
import { journalRoutes } from './journals'

export const cases: Feature = { clinic: [journalSection], routes: new Hono().route('/api/v2/journals', journalRoutes) }
