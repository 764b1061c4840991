/*
 * Picks the update headers out of each action that carries an answer and passes a usable request
 * to the force-update slice. A request counts only with links for both stores, and a soft one also
 * gets a known action before it is dispatched. None of this happens unless the store includes the
 * middleware exported at the end.
 */
import { createListenerMiddleware } from '@reduxjs/toolkit'
import { answerOf } from '../store/answer-of'
import { setAppLocked, setAppSoftLocked, type SoftUpdateRequest, type UpdateRequest } from './force-update-slice'

const isLink = (value: unknown) => typeof value === 'string' && value !== ''

const readRequest = (header: string): UpdateRequest | undefined => {
  try {
    // JSON `null` becomes an empty object here and fails the check for links like any incomplete
    // request.
    const request = Object(JSON.parse(header)) as UpdateRequest
    return isLink(request.android) && isLink(request.ios) ? request : undefined
  } catch {
    return undefined
  }
}

const withKnownAction = (request: UpdateRequest): SoftUpdateRequest => {
  const { action } = request as Partial<SoftUpdateRequest>
  return { ...request, action: action === 'reset-to-home' ? action : 'just-inform' }
}

/** The service asks an outdated application to update by a header of any answer. What it can't mean is ignored. */
export const minVersionListener = createListenerMiddleware()
minVersionListener.startListening({
  predicate: action => answerOf(action) !== undefined,
  effect: (action, { dispatch }) => {
    const headers = answerOf(action)?.headers
    const hard = headers?.get('Client-Force-Update')
    const soft = headers?.get('Client-Force-Update-Soft')
    // A hard header wins even when it can't be read: with `{` there and a good soft header, `{`
    // fails to parse and nothing is dispatched.
    const request = readRequest(hard || soft || '')
    if (request) dispatch(hard ? setAppLocked(request) : setAppSoftLocked(withKnownAction(request)))
  },
})

export const forceUpdateMiddleware = minVersionListener.middleware
export const forceUpdateMiddlewares = [forceUpdateMiddleware]
