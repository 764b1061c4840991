/*
 * Hands a signed-in owner the session id and a call token for one of their appointments. The
 * session id is the appointment's id as text, which is how the video rooms are keyed.
 */
import { Hono } from 'hono'
import { findAppointmentOf } from '../appointments/appointments'
import { pathNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { issueCallSecret } from '../tokens'

/** What lets the owner into the video session of an appointment. */
export const videoSettingsRoutes = new Hono<SignedIn>().use(signedIn).get('/:id/video-settings', async context => {
  const { id } = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
  return context.json({ data: { apiKey: 'local', sessionId: String(id), videoToken: await issueCallSecret(id) } })
})
