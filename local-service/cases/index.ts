/*
 * Gathers the sections, routes, belongings and sample data of cases into the one object that the
 * rest of the program takes up.
 */
import { Hono } from 'hono'
import type { Feature } from '../feature'
import { adviceSection } from './advice-section'
import { caseSection } from './case-section'
import { caseRoutes } from './cases'
import { checkinSection } from './checkin-section'
import { checkinAnswerRoutes, checkinRoutes } from './checkins'
import { addDemonstrationCases } from './demonstration'
import { journalSection } from './journal-section'
import { journalRoutes } from './journals'
import { newCheckins } from './new-checkins'

/**
 * Two routers share the animal-cases path. Hono tries handlers in the order they were added, so
 * the fixed check-ins path comes before whatever caseRoutes matches.
 */
export const cases: Feature = {
  clinic: [caseSection, journalSection, adviceSection, checkinSection],
  routes: new Hono()
    .route('/api/v2/journals', journalRoutes)
    .route('/api/v2/animal-cases', checkinRoutes)
    .route('/api/v2/animal-cases', caseRoutes)
    .route('/api/v2/appointments', checkinAnswerRoutes),
  belongings: { checkins: newCheckins },
  demonstrate: addDemonstrationCases,
}
