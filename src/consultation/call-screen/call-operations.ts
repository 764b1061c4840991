import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { extractAnalyticsData } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { navigate } from '~/packages/navigation'
import { callScreen, type EndReason } from '~/packages/platform/calls'
import { isSameCall, type CallAnalytics, type IncomingCallKitCall } from '../call-data'
import { reportReceivedCall, reportRejectedCall } from '../call-notifications/call-events'
import {
  callKitAudioSessionCreated,
  callkitPushAnswerClicked,
  endedCall,
  incomingCall,
  incomingCallSelector,
  selectIncomingCall,
  toggleAudio,
  type WithCall,
} from '../call-slice'

export type CallDispatch = ThunkDispatch<WithCall, unknown, UnknownAction>
export type CallOperation<Result = void> = (dispatch: CallDispatch, getState: () => WithCall) => Result

/** What the push of a call brings to an iPhone. */
export interface CallKitPushPayload {
  /** Of the owner whom the vet calls. */
  UUID: string
  userToken: string
  sessionId: string
  /** The bearer token of this call. */
  secret: string
  /** The vet's name. */
  identifier: string
  appointmentId: string
  apiKeys: { video: string; websocket: string }
  analytics: Record<string, string>
}

const trackingDataOf = ({ appointmentId, analytics }: IncomingCallKitCall): CallAnalytics => ({
  appointment_ID: String(appointmentId),
  ...analytics,
})

export const reportEndCallWithReason = (callUUID: string, reason: EndReason) => callScreen.reportEnded(callUUID, reason)

/** The call screen rings. Tells whether this is now the call that the owner may answer. */
export const incomingCallDisplayedThunk =
  (callUUID: string, payload: CallKitPushPayload): CallOperation<boolean> =>
  (dispatch, getState) => {
    const current = incomingCallSelector(getState())
    if (isSameCall(callUUID, current?.callData.uuid)) return false
    if (current?.answered) {
      callScreen.decline(callUUID)
      return false
    }
    if (current) reportEndCallWithReason(current.callData.uuid, 'missed')

    dispatch(callKitAudioSessionCreated(false))
    const analytics = extractAnalyticsData(payload.analytics) as CallAnalytics
    dispatch(
      incomingCall({
        type: 'IncomingCallKit',
        uuid: callUUID,
        userUUID: payload.UUID,
        sessionId: payload.sessionId,
        videoToken: payload.userToken,
        appointmentId: Number.parseInt(payload.appointmentId, 10),
        secret: payload.secret,
        apiKey: payload.apiKeys.video,
        analytics,
      }),
    )
    reportReceivedCall({ appointment_ID: payload.appointmentId, ...analytics })
    return true
  }

export const answeredCallkitPushMessage =
  (callUUID: string): CallOperation =>
  (dispatch, getState) => {
    const call = selectIncomingCall(getState())
    if (call?.type !== 'IncomingCallKit' || !isSameCall(callUUID, call.uuid)) {
      Sentry.captureMessage('Tried to answer call while in local started call', { extra: { callUUID } })
      return
    }
    dispatch(callkitPushAnswerClicked())
    const { appointmentId, analytics } = call
    navigate('VideoRoom', { appointmentId, petType: analytics.pet_type, call: { type: 'already-started', call } })
  }

/** The owner declined or hung up, or the vet did. */
export const endRemoteCallThunk =
  (callUUID: string): CallOperation =>
  (dispatch, getState) => {
    const call = selectIncomingCall(getState())
    if (!call || !isSameCall(callUUID, call.uuid)) return
    if (call.type === 'IncomingCallKit') reportRejectedCall(call.secret, trackingDataOf(call))
    dispatch(endedCall())
  }

/** The consultation is over. What the call screen tells of it afterwards finds no call any more. */
export const endAllCalls = (): CallOperation => dispatch => {
  callScreen.endAll()
  dispatch(endedCall())
}

export const toggleAudioThunk =
  (callUUID: string, isOn: boolean): CallOperation =>
  (dispatch, getState) => {
    if (isSameCall(callUUID, selectIncomingCall(getState())?.uuid)) dispatch(toggleAudio(isOn))
  }
