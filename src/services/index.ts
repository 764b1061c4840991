export type { Service, ServicePrice } from './service'
export {
  multipleServicePriceApi,
  multipleServiceSelectionApi,
  useGetServicePriceQuery,
  useGetServicesQuery,
  useGetSingleServiceQuery,
  useLazyGetServicePriceQuery,
  useLazyGetServicesQuery,
  useLazyGetSingleServiceQuery,
} from './services-api'
export { ServicesRoutes } from './services-routes'
export { useJourneyByIdQuery, useLazyJourneyQuery, useUpdateAppointmentServiceIdMutation } from './triage-api'
export type {
  JourneyResponse,
  TriageLongTextResponse,
  TriageMultipleChoiceResponse,
  TriageRecommendationResponse,
  TriageShortTextResponse,
  TriageSingleChoiceResponse,
} from './triage-node'
export { TriageRoutes } from './triage-routes'
export {
  getAnimal,
  getAppointment,
  getService,
  INITIAL_STATE,
  setAnimal,
  setAppointment,
  setService,
  triageReducers,
  triageSlicePath,
  triageSliceReducer,
  type PendingAppointment,
} from './triage-slice'
export { videoUploadMiddleware, videoUploadReducer } from './video-upload-api'
