import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { isSameCall, type VideoRoomCall } from '../call-data'
import { reportAnsweredCall } from '../call-notifications/call-events'
import { endAllCalls, type CallDispatch } from '../call-screen/call-operations'
import { inVideoRoom, nonCallkitCallStarted, selectIncomingCall, type WithCall } from '../call-slice'

/** The call that the room was opened for. Another one may ring before the room has closed. */
export const useRoomCall = (call: VideoRoomCall) => {
  const dispatch = useDispatch<CallDispatch>()
  const store = useStore<WithCall>()
  const uuid = useRef<string>(undefined)
  const isReported = useRef(false)

  const answer = useEffectEvent(() => {
    if (isReported.current) return
    isReported.current = true
    if (call.type === 'already-started') {
      const { secret, appointmentId, analytics } = call.call
      reportAnsweredCall(secret, { appointment_ID: String(appointmentId), ...analytics })
    }
    if (call.type === 'from-dead-android') {
      reportAnsweredCall(call.jwt, call.trackingData)
      dispatch(nonCallkitCallStarted({ type: 'IncomingAndroidCall', uuid: call.uuid }))
    }
  })

  useEffect(() => {
    dispatch(inVideoRoom(true))
    answer()
    uuid.current ??= selectIncomingCall(store.getState())?.uuid
    return () => void dispatch(inVideoRoom(false))
  }, [dispatch, store, call])

  /** Tells when the call has ended elsewhere, as on the iPhone's call screen. */
  const onEnded = useCallback(
    (listener: () => void) => {
      const findUuid = () => selectIncomingCall(store.getState())?.uuid
      let last = findUuid()
      return store.subscribe(() => {
        const now = findUuid()
        const wasOwn = isSameCall(last, uuid.current)
        last = now
        if (wasOwn && !now) listener()
      })
    },
    [store],
  )

  /** Ends the call, and tells whether it did: the next one may have taken its place. */
  const endOwnCall = useCallback(() => {
    const current = selectIncomingCall(store.getState())
    if (current && !isSameCall(current.uuid, uuid.current)) return false
    dispatch(endAllCalls())
    return true
  }, [dispatch, store])

  return { endOwnCall, onEnded }
}
