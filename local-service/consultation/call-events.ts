/*
 * Lets a ringing phone tell whether its call was answered or rejected. The call's own secret
 * stands in for an owner's token, and the report changes the state of the last call with the id in
 * the path.
 */
import { Hono } from 'hono'
import { oneOf, pathNumber, readBody, readFields } from '../fields'
import { bearerToken } from '../owners'
import { Refusal } from '../refusal'
import { readCallSecret } from '../tokens'
import { findLastCall } from './records'

const states = { Answered: 'answered', Rejected: 'rejected' } as const

/** A ringing phone reports what the owner did, with the secret of this call alone. */
export const callEventRoutes = new Hono().post('/:id/event/call', async context => {
  const id = pathNumber(context, 'id')
  if ((await readCallSecret(bearerToken(context))) !== id)
    throw new Refusal(401, 'UNAUTHENTICATED', 'This is not the token of the call.')
  // The body has to repeat the id of the path, the one value `oneOf` accepts here.
  const { event } = readFields(
    await readBody(context),
    { event: oneOf(['Answered', 'Rejected'] as const), appointmentId: oneOf([id]) },
    ['event', 'appointmentId'],
  )
  const call = findLastCall({ id })
  // A late or repeated report finds the call no longer ringing and changes nothing, but gets the
  // same answer.
  if (call?.state === 'ringing') call.state = states[event]
  return context.json({ data: null })
})
