import { Hono } from 'hono'
import { uploadSection } from '../clinic/uploads'
import type { Feature } from '../feature'
import { bearerToken, findOwnerOfRequest } from '../owners'
import { readCallSecret } from '../tokens'
import { appointmentRoutes } from './appointments'
import { addDemonstrationAppointments } from './demonstration'
import { mediaRoutes } from './media'
import { newAppointments } from './new-appointments'
import { appointments as records } from './records'

export const appointments: Feature = {
  routes: new Hono().route('/api/v2/appointments', appointmentRoutes).route('/api/v2/appointments', mediaRoutes),
  clinic: [uploadSection],
  channels: {
    // "new.video-call-event" with `{ event }`
    'private-appointment.': async (context, id) => {
      if ((await readCallSecret(bearerToken(context))) === id) return true
      const owner = await findOwnerOfRequest(context)
      return records.some(appointment => appointment.id === id && appointment.ownerId === owner?.user.id)
    },
  },
  belongings: {
    appointments: newAppointments,
  },
  demonstrate: addDemonstrationAppointments,
}
