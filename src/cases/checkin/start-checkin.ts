import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { Sentry } from '~/packages/monitoring'
import { DialogType, navigate } from '~/packages/navigation'
import { sendKeptAnswers } from './checkin-answers'
import { checkinFlowApi } from './checkin-flow-api'
import { activateModal, fetchCheckinData, resetState, setCurrentStep } from './checkin-flow-slice'
import { firstStepOf, type CheckinRecord } from './checkin-record'
import { mayOpenCheckin } from './may-open-checkin'

type State = Parameters<typeof mayOpenCheckin>[0]
export type CheckinDispatch = ThunkDispatch<State, unknown, UnknownAction>
export type CheckinOperation<Result> = (dispatch: CheckinDispatch, getState: () => State) => Promise<Result>

export interface CheckinChoice {
  /** Also takes one that is due later. */
  ignoreTimeConstraint?: boolean
  /** Takes one of this case alone. */
  caseId?: number
}

const { getCheckIns } = checkinFlowApi.endpoints

const findCheckin =
  ({ ignoreTimeConstraint = false, caseId }: CheckinChoice): CheckinOperation<CheckinRecord | undefined> =>
  async dispatch => {
    const request = getCheckIns.initiate(ignoreTimeConstraint, { subscribe: false, forceRefetch: true })
    const { data = [], error } = await dispatch(request)
    if (error) {
      Sentry.captureMessage('Failed to fetch checkins', { level: 'error', extra: { error } })
      throw new Error('Failed to fetch checkins', { cause: error })
    }
    return caseId === undefined ? data[0] : data.find(checkin => checkin.caseId === caseId)
  }

const openCheckin =
  (choice: CheckinChoice): CheckinOperation<boolean> =>
  async (dispatch, getState) => {
    if (!mayOpenCheckin(getState())) return false
    await dispatch(sendKeptAnswers) // or the service would ask the same again
    dispatch(resetState())
    const checkin = await dispatch(findCheckin(choice))
    const firstStep = checkin && firstStepOf(checkin)
    // Meanwhile a vet may have called, or the owner gone on to a payment.
    if (!firstStep || !mayOpenCheckin(getState())) return false
    dispatch(setCurrentStep(firstStep))
    dispatch(activateModal())
    await dispatch(fetchCheckinData(checkin))
    navigate(DialogType.CheckinFlowDialog)
    return true
  }

let lastStart: Promise<unknown> = Promise.resolve()

/** Opens the owner's next check-in. Tells whether there was one, and the moment fits. */
export const startCheckin =
  (choice: CheckinChoice): CheckinOperation<boolean> =>
  dispatch => {
    const start = lastStart.then(() => dispatch(openCheckin(choice)))
    lastStart = start.catch(() => {})
    return start
  }
