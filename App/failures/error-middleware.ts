/*
 * Lets each action pass down the chain first, then turns rejected requests into dialogs.
 * `showFailure` waits for the sign-in state and chooses by status: a 401 for somebody signed in, a
 * lost network, or a server error from 500 to 599. Other failures stay silent. Actions that carry
 * an answer also clear the note of a lost network, which the module of the network dialog keeps.
 */
import type { Middleware } from '@reduxjs/toolkit'
import { DialogType, navigationRef } from '~/packages/navigation'
import { isSignedIn, NO_ANSWER } from '~/packages/service-access'
import { answerOf } from '../store/answer-of'
import { forgetLostNetwork, openNetworkErrorDialog } from './open-network-error-dialog'

/** Here the owner is signing in or choosing a market: a refused token is no news. */
const ENTRY_ROUTES = [
  'WelcomeScreen',
  'AuthenticationScreen',
  'CountryList',
  'CountryRegionsList',
  'PreferredLanguageList',
]

interface FailedAction {
  type: string
  payload?: unknown
  meta?: { arg?: { type?: string } }
}

const isFailedAction = (action: unknown): action is FailedAction =>
  typeof (action as FailedAction | null)?.type === 'string' && (action as FailedAction).type.endsWith('/rejected')

const isServerFailure = (status: unknown) => typeof status === 'number' && status >= 500 && status <= 599

const showFailure = async ({ payload, meta }: FailedAction, isInCall: () => boolean) => {
  // `Object` makes null, undefined or a plain text into an object without these fields, so reading
  // them can't throw and such a failure opens nothing.
  const { status, error } = Object(payload) as { status?: unknown; error?: unknown }
  const isOwner = await isSignedIn()
  // Until the navigation is ready no dialog can open, so the failure passes without one.
  if (!navigationRef.isReady()) return

  if (status === 401 && isOwner) {
    const route = navigationRef.getCurrentRoute()?.name ?? ''
    if (!ENTRY_ROUTES.includes(route)) navigationRef.navigate(DialogType.UnauthorizedDialog)
  } else if (status === 'FETCH_ERROR' && error === NO_ANSWER.error) {
    // `isInCall` is handed on as a function, because the dialog may open again ten seconds later
    // and has to ask the state of that moment.
    openNetworkErrorDialog(isInCall, meta?.arg?.type === 'mutation')
  } else if (isServerFailure(status)) {
    navigationRef.navigate(DialogType.ServerUnreachableDialog)
  }
}

interface StateWithCall {
  call: { currentCall?: { answered: boolean } }
}

/** Tells the owner of failed requests, whichever screen sent them. During a call nothing may cover the vet. */
export const errorMiddleware: Middleware = api => next => action => {
  const result = next(action)
  const isInCall = () => !!(api.getState() as StateWithCall).call.currentCall?.answered
  if (answerOf(action)) forgetLostNetwork()
  if (isFailedAction(action) && !isInCall()) void showFailure(action, isInCall)
  return result
}
