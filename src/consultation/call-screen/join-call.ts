import { Platform } from 'react-native'
import { callNotifications, callScreen } from '~/packages/platform/calls'
import { randomUuid } from '~/packages/platform/random'
import type { VideoRoomCall } from '../call-data'
import { stopRinging } from '../call-notifications/ringing-call'
import { nonCallkitCallStarted, selectIncomingCall } from '../call-slice'
import type { CallOperation } from './call-operations'

/**
 * The owner joins a consultation from inside the application: by the call that rings or runs, else by one of their own.
 * Gives what the video room is opened with.
 */
export const joinCall =
  (vetName = ''): CallOperation<VideoRoomCall> =>
  (dispatch, getState) => {
    const isIPhone = Platform.OS === 'ios'
    if (!isIPhone) stopRinging()

    const call = selectIncomingCall(getState())
    if (call?.type === 'IncomingCallKit') {
      callScreen.answer(call.uuid)
      return { type: 'already-started', call }
    }
    if (call?.type === 'IncomingAndroidCall') {
      callScreen.markActive(call.uuid)
      void callNotifications.cancelAll()
    }
    if (!call) {
      const uuid = randomUuid()
      if (isIPhone) callScreen.start(uuid, vetName)
      else callScreen.markActive(uuid)
      dispatch(nonCallkitCallStarted({ type: 'DeviceStartedCall', uuid }))
    }
    return { type: 'started-from-device' }
  }
