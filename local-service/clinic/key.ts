import type { Context } from 'hono'
import { findOwnerOfRequest } from '../owners'

/**
 * What the clinic sets holds for everybody, or only where its key fits: an owner's e-mail address, uuid or token, or
 * any text that a browser sends as the header `clinic-key`. So journeys that run side by side leave each other alone.
 */
export const fitsKey = async (key: string | undefined, context: Context) => {
  if (!key || key === context.req.header('clinic-key')) return true
  if (context.req.header('Authorization') === `Bearer ${key}`) return true
  const owner = await findOwnerOfRequest(context)
  return owner !== undefined && [owner.user.email, owner.user.uuid].includes(key)
}
