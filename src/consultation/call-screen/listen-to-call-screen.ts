import { callScreen } from '~/packages/platform/calls'
import { createPusherWebsocket } from '~/packages/platform/realtime'
import { _getSelectedCountry, getApiBaseUrl, getPersistedUserUUID } from '~/packages/service-access'
import { isSameCall } from '../call-data'
import { callKitAudioSessionCreated, type WithCall } from '../call-slice'
import { isHangup, RemoteCallkitPushWebsocket } from '../hang-up-channel'
import {
  answeredCallkitPushMessage,
  endRemoteCallThunk,
  incomingCallDisplayedThunk,
  reportEndCallWithReason,
  type CallDispatch,
  type CallKitPushPayload,
} from './call-operations'

interface Store {
  dispatch: CallDispatch
  getState: () => WithCall & Parameters<typeof _getSelectedCountry>[0]
}

/** Of the call that rings. */
let hangUpChannel: RemoteCallkitPushWebsocket | undefined

export const closeHangUpChannel = () => {
  hangUpChannel?.disconnect()
  hangUpChannel = undefined
}

const openHangUpChannel = ({ apiKeys, secret, appointmentId }: CallKitPushPayload, countryId: number) => {
  const channel = new RemoteCallkitPushWebsocket(
    createPusherWebsocket({ apiKey: apiKeys.websocket, baseUrl: getApiBaseUrl(countryId), jwt: secret }),
  )
  hangUpChannel = channel
  channel.subscribe(Number.parseInt(appointmentId, 10), event => {
    if (!isHangup(event)) return
    callScreen.endAll()
    channel.disconnect()
  })
}

/**
 * Joins the iPhone's call screen and the store. Called once, as soon as the owner's market is known: a call may have
 * started the application behind the lock screen, where nothing is drawn and "Decline" must be heard all the same.
 */
export const listenToCallScreen = ({ dispatch, getState }: Store) =>
  callScreen.listen({
    onShown: (callUUID, given) => {
      const payload = given as CallKitPushPayload
      // An iPhone must ring for every push. The call ends at once if it is for somebody who has signed out.
      if (!isSameCall(payload.UUID, getPersistedUserUUID())) return reportEndCallWithReason(callUUID, 'failed')
      if (!dispatch(incomingCallDisplayedThunk(callUUID, payload))) return
      closeHangUpChannel()
      const countryId = _getSelectedCountry(getState())?.id
      if (countryId) openHangUpChannel(payload, countryId)
    },
    onAnswered: callUUID => dispatch(answeredCallkitPushMessage(callUUID)),
    onEnded: callUUID => dispatch(endRemoteCallThunk(callUUID)),
    onAudioSessionActivated: () => void dispatch(callKitAudioSessionCreated(true)),
  })
