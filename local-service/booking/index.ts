/*
 * Joins the routes of booking, paying and queueing with their sections of the clinic page into one
 * feature.
 */
import { Hono } from 'hono'
import type { Feature } from '../feature'
import { concernAreaRoutes } from './concern-areas'
import { followUpRoutes } from './follow-ups'
import { paymentSection } from './payment-section'
import { checkoutRoutes, paymentRoutes } from './payments'
import { queueSection } from './queue-section'
import { queueRoutes } from './queues'
import { reservationRoutes } from './reservations'
import { slotRoutes } from './slots'
import { timesSection } from './times-section'

/**
 * Hono tries routes in the order they are added, so the longer triage path comes before
 * `/api/v2/appointments`. The checkout lies outside `/api/v2` and goes by the secret in its
 * address.
 */
export const booking: Feature = {
  clinic: [timesSection, paymentSection, queueSection],
  routes: new Hono()
    .route('/api/v2/slots', slotRoutes)
    .route('/api/v2/appointments/triage', concernAreaRoutes)
    .route('/api/v2/appointments', reservationRoutes)
    .route('/api/v2/animal-cases', followUpRoutes)
    .route('/api/v2/payments', paymentRoutes)
    .route('/checkout', checkoutRoutes)
    .route('/api/v2/queues/appointments', queueRoutes),
}
