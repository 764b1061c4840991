/*
 * Runs one call's room from opening to ending: it gathers the user, the appointment and the video
 * settings, waits for permissions and audio, and ties the video session to the ways a call can
 * end. A press, a destroyed stream and an end noticed by useRoomCall lead to endCall, while
 * unmounting leads to leave. Both share the isOver ref, so the first one does the work and a later
 * one returns at once. A failure is a separate path: it updates the store and shows through
 * hasFailed, but the call and the route stay until one of those two runs.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { formatYearMonthDayHourMinute } from '~/packages/localisation'
import { removeRoute, useOverrideNavigationHandler } from '~/packages/navigation'
import { getSelectedAudioRoute } from '~/packages/platform/call-audio'
import { keepAwake } from '~/packages/platform/keep-awake'
import { useGetAppointmentDetailsQuery, useUser } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import type { VideoRoomCall } from '../call-data'
import { incrementVideoCallFailure, inVideoRoom, setChatOpen } from '../call-slice'
import { useTriggerPostConsultation } from '../rating/use-trigger-post-consultation'
import { useCanSetupOpenTokSession } from '../session/use-can-setup-open-tok-session'
import { useCheckPermissions } from '../session/use-check-permissions'
import { useOpenTok } from '../session/use-open-tok'
import { useRoomCall } from './use-room-call'
import { useVideoSettings } from './use-video-settings'

export interface RoomParams {
  appointmentId: number
  petType?: string
  call: VideoRoomCall
}

/** One call, from the answer to the end. */
export const useVideoRoom = ({ appointmentId, petType, call }: RoomParams) => {
  const dispatch = useDispatch()
  const { key } = useRoute()
  const { removeListener } = useOverrideNavigationHandler()
  const { user, isLoading: isUserLoading } = useUser()
  const { data: appointment, isLoading: isAppointmentLoading } = useGetAppointmentDetailsQuery(appointmentId)
  const settings = useVideoSettings(appointmentId)
  const { openPostConsultation } = useTriggerPostConsultation({ appointmentId, followsOwner: true })
  const isPermitted = useCheckPermissions()
  const canSetupSession = useCanSetupOpenTokSession({ startedFromDevice: call.type === 'started-from-device' })
  const { endOwnCall, onEnded } = useRoomCall(call)
  const isOver = useRef(false)

  const track = (event: string, properties: object) =>
    handleEventTracker(event, { ...properties, appointment_id: String(appointmentId), pet_type: petType })

  /** The same for every ending, and once for each room. */
  const endCall = () => {
    if (isOver.current) return
    isOver.current = true
    removeListener()
    // False only when the store holds an incoming call that doesn't match this room's. The route
    // is removed even then, but the post-consultation step is skipped.
    const isConsultationOver = endOwnCall()
    removeRoute(key)
    if (isConsultationOver) void openPostConsultation()
    // The route is already removed when this settles. If the lookup is rejected, no completion
    // event is sent.
    getSelectedAudioRoute().then(
      audio_route => track('consultation_complete', { meeting_end_time: formatYearMonthDayHourMinute(), audio_route }),
      () => {},
    )
  }
  const endWithCall = useEffectEvent(endCall)
  // Hands back the unsubscribe function of onEnded. The effect event reaches the latest endCall
  // without a new subscription after each render.
  useEffect(() => onEnded(() => endWithCall()), [onEnded])

  const session = useOpenTok({
    sessionEventHandlers: {
      sessionConnected: () =>
        track('consultation_connection_complete', {
          meeting_start_time: formatYearMonthDayHourMinute(),
          audio_route: 'unknown',
        }),
      streamDestroyed: endCall,
    },
  })

  useEffect(() => keepAwake('VideoRoom'), [])

  const leave = useEffectEvent(() => {
    if (isOver.current) return
    isOver.current = true
    endOwnCall()
  })
  // Also after a sign-out, or when the room can't be drawn any more.
  useEffect(() => () => leave(), [])

  const hasFailed = session.connectionLost || settings.hasFailed
  const fail = useEffectEvent(() => {
    if (featureConfigurations.videoCallWebFallbackEnabled) dispatch(incrementVideoCallFailure(appointmentId))
    dispatch(setChatOpen({ visible: false })) // it would lie over what the owner is told
    dispatch(inVideoRoom(false)) // the vet's next call may ring
  })
  // If the connection and the settings both fail, hasFailed simply stays true, so the failure is
  // counted once.
  useEffect(() => {
    if (hasFailed) fail()
  }, [hasFailed])

  // isReady means that loading is over, not that it succeeded: after failed settings it can be
  // true while settings is undefined.
  return {
    ...session,
    user,
    appointment,
    settings: settings.data,
    isReady: canSetupSession && isPermitted && !settings.isLoading && !isUserLoading && !isAppointmentLoading,
    hasFailed,
    endCall,
  }
}
