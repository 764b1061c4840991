export { forceSpeakerOn, getSelectedAudioRoute } from '~/packages/platform/call-audio'
export { RingtoneManager } from '~/packages/platform/calls'
export { FlashlightManager } from '~/packages/platform/video'
export type { CallData, VideoRoomCall } from './call-data'
export { AndroidCallNotifications } from './call-notifications/android-call-notifications'
export {
  reportAnsweredCall,
  reportAnsweredCallAuthenticated,
  reportReceivedCall,
  reportRejectedCall,
  VideoCallEvents,
} from './call-notifications/call-events'
export { initializeCallNotificationHandlersAndroid, setup } from './call-notifications/call-handlers'
export { handleNotification, showCallNotification } from './call-notifications/call-notification'
export { DrawnCall } from './call-notifications/drawn-call'
export { notificationIds } from './call-notifications/notification-ids'
export {
  addCallNotificationEventListener,
  CallNotificationEvents,
  CallNotificationManager,
} from './call-notifications/ringing-call'
export { CallKit } from './call-screen/call-kit'
export { toggleAudioThunk, type CallDispatch } from './call-screen/call-operations'
export { joinCall } from './call-screen/join-call'
export { listenToCallScreen } from './call-screen/listen-to-call-screen'
export { useCallKit } from './call-screen/use-call-kit'
export { useVoipToken } from './call-screen/use-voip-token'
export {
  activeCall,
  callConnected,
  callKitAudioSessionActivated,
  callSliceReducer,
  callSliceReducerPath,
  endedCall,
  incomingCall,
  incomingCallSelector,
  incrementVideoCallFailure,
  nonCallkitCallStarted,
  selectActiveCallAnswered,
  selectIncomingCall,
  selectVideoCallFailureCount,
  toggleAudio,
} from './call-slice'
export { consultationMiddlewares } from './consultation-middlewares'
export {
  BottomSheetRatingReasonScreen,
  BottomSheetRatingScreen,
  BottomSheetThankYouScreen,
  ConsultationRoutes,
  ConsultationSheetPages,
} from './consultation-routes'
export { wasAskedToRate } from './rating/asked-ratings'
export { openInAppReview } from './rating/open-in-app-review'
export { useTriggerPostConsultation } from './rating/use-trigger-post-consultation'
export { useCheckPermissions } from './session/use-check-permissions'
export { useFlashlight } from './session/use-flashlight'
export { useOpenTok } from './session/use-open-tok'
