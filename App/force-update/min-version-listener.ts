import { createListenerMiddleware, type UnknownAction } from '@reduxjs/toolkit'
import { setAppLocked, setAppSoftLocked, type SoftUpdateRequest, type UpdateRequest } from './force-update-slice'

interface AnsweredAction extends UnknownAction {
  meta: { baseQueryMeta: { response: Response } }
}

/** The answer of a request of any of the store's clients, also that of a failed one. */
const isAnswered = (action: UnknownAction): action is AnsweredAction =>
  !!(action as Partial<AnsweredAction>).meta?.baseQueryMeta?.response

const isLink = (value: unknown) => typeof value === 'string' && value !== ''

const readRequest = (header: string): UpdateRequest | undefined => {
  try {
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
  predicate: isAnswered,
  effect: (action, { dispatch }) => {
    const { headers } = action.meta.baseQueryMeta.response
    const hard = headers.get('Client-Force-Update')
    const soft = headers.get('Client-Force-Update-Soft')
    const request = readRequest(hard || soft || '')
    if (request) dispatch(hard ? setAppLocked(request) : setAppSoftLocked(withKnownAction(request)))
  },
})

export const forceUpdateMiddlewares = [minVersionListener.middleware]
