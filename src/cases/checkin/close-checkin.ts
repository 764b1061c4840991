/*
 * Asks for steps and brings a check-in to its end. Closing hands over the answers, asks for the
 * `final` step so that the window can fade, waits, and then lowers the flag and removes the route.
 * All callers share one closing at a time.
 */
import { handleEventTracker } from '~/packages/analytics'
import { DialogType, navigationRef, removeRoute } from '~/packages/navigation'
import { keepAnswers, submitAnswers } from './checkin-answers'
import { clearNextStep, destroyModal, getCheckinFlow, setNextStep } from './checkin-flow-slice'
import type { CheckinStep } from './checkin-step'
import type { CheckinDispatch, CheckinOperation } from './start-checkin'

/**
 * Has to outlast the 200 ms fade of the window and its card.
 */
const CLOSING_MS = 400

/** The step on display leaves first. */
export const askForStep = (stepName: CheckinStep) => (dispatch: CheckinDispatch) => {
  dispatch(setNextStep(stepName))
  handleEventTracker('checkin_flow_navigate_to_step', { stepName })
}

/** Nobody waits for the service to have them. */
const handOverAnswers: CheckinOperation<void> = async (dispatch, getState) => {
  const { data, symptoms, assistance, isDevMode } = getCheckinFlow(getState())
  // Nothing is sent before the first answer, and a missing wish is left out of the body below.
  if (!data || !symptoms || isDevMode) return
  const { appointmentId, id: checkinId } = data
  keepAnswers({ appointmentId, checkinId, body: { symptoms, ...(assistance && { assistance }) } })
  await dispatch(submitAnswers)
}

const close: CheckinOperation<void> = async dispatch => {
  // Not awaited, yet it runs up to its first `await` at once, so the answers are read and kept
  // before the state changes.
  void dispatch(handOverAnswers)
  dispatch(askForStep('final'))
  await new Promise(resolve => setTimeout(resolve, CLOSING_MS))
  dispatch(destroyModal())
  // A `final` left in `nextStep` would survive `resetState` and close in on the next check-in.
  dispatch(clearNextStep())
  // A notice above it stays.
  const dialog = navigationRef.getRootState()?.routes.findLast(({ name }) => name === DialogType.CheckinFlowDialog)
  if (dialog) removeRoute(dialog.key)
}

let closing: Promise<void> | undefined

/** Sends the answers and takes the check-in away. A second close joins the first. */
export const closeCheckin: CheckinOperation<void> = async (dispatch, getState) => {
  // `isActive` stays true during the wait, so a second call gets past this check and joins; once
  // the flag is lowered, calls end here.
  if (!getCheckinFlow(getState()).isActive) return
  closing ??= dispatch(close).finally(() => {
    closing = undefined
  })
  await closing
}
