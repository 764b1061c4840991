export type { CallData, VideoRoomCall } from './call-data'
export { AndroidCallNotifications } from './call-notifications/android-call-notifications'
export { initializeCallNotificationHandlersAndroid } from './call-notifications/call-handlers'
export { DrawnCall } from './call-notifications/drawn-call'
export { CallKit } from './call-screen/call-kit'
export { listenToCallScreen } from './call-screen/listen-to-call-screen'
export { useCallKit } from './call-screen/use-call-kit'
export { useVoipToken } from './call-screen/use-voip-token'
export {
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
export { openInAppReview } from './rating/open-in-app-review'
export { useTriggerPostConsultation } from './rating/use-trigger-post-consultation'
