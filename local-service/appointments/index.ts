import { Hono } from 'hono'
import type { Feature } from '../feature'
import { appointmentRoutes } from './appointments'
import { addDemonstrationAppointments } from './demonstration'

export const appointments: Feature = {
  routes: new Hono().route('/api/v2/appointments', appointmentRoutes),
  demonstrate: addDemonstrationAppointments,
}
