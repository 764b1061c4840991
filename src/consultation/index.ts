export type { CallData, VideoRoomCall } from './call-data'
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
export { ConsultationRoutes, ConsultationSheetPages } from './consultation-routes'
