import { useCallback, useEffect, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { callScreen } from '~/packages/platform/calls'
import { createPusherWebsocket } from '~/packages/platform/realtime'
import { getApiBaseUrl, getPersistedUserUUID, useCountry } from '~/packages/service-access'
import { isSameCall } from '../call-data'
import { callKitAudioSessionCreated, selectActiveCallAnswered } from '../call-slice'
import { isHangup, RemoteCallkitPushWebsocket } from '../hang-up-channel'
import {
  answeredCallkitPushMessage,
  endRemoteCallThunk,
  incomingCallDisplayedThunk,
  reportEndCallWithReason,
  type CallDispatch,
  type CallKitPushPayload,
} from './call-operations'

const openChannel = ({ apiKeys, secret, appointmentId }: CallKitPushPayload, countryId: number) => {
  const channel = new RemoteCallkitPushWebsocket(
    createPusherWebsocket({ apiKey: apiKeys.websocket, baseUrl: getApiBaseUrl(countryId), jwt: secret }),
  )
  channel.subscribe(Number.parseInt(appointmentId, 10), event => {
    if (!isHangup(event)) return
    callScreen.endAll()
    channel.disconnect()
  })
  return channel
}

/** Joins the iPhone's call screen and the application. */
export const useCallKit = () => {
  const dispatch = useDispatch<CallDispatch>()
  const { selectedCountryId: countryId } = useCountry()
  const isAnswered = useSelector(selectActiveCallAnswered)
  const hangUpChannel = useRef<RemoteCallkitPushWebsocket>(undefined)

  const closeChannel = useCallback(() => {
    hangUpChannel.current?.disconnect()
    hangUpChannel.current = undefined
  }, [])

  useEffect(() => {
    if (isAnswered) closeChannel()
  }, [isAnswered, closeChannel])

  useEffect(
    () =>
      callScreen.listen({
        onShown: (callUUID, given) => {
          const payload = given as CallKitPushPayload
          // An iPhone must ring for every push. Here the call ends at once if it is for somebody who has signed out.
          if (!isSameCall(payload.UUID, getPersistedUserUUID())) return reportEndCallWithReason(callUUID, 'failed')
          if (!dispatch(incomingCallDisplayedThunk(callUUID, payload))) return
          closeChannel()
          if (countryId) hangUpChannel.current = openChannel(payload, countryId)
        },
        onAnswered: callUUID => dispatch(answeredCallkitPushMessage(callUUID)),
        onEnded: callUUID => dispatch(endRemoteCallThunk(callUUID)),
        onAudioSessionActivated: () => dispatch(callKitAudioSessionCreated(true)),
      }),
    [dispatch, countryId, closeChannel],
  )
}
