export { bookingStepFor } from './booking-step-for'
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
export { useFetchPhotosQuery, useFetchVideosQuery } from './media/media-api'
export type { MediaItemBaseResponse } from './media/media-item'
export { useMediaQueueLoadingStatus } from './media/use-media-queue-loading-status'
export { useTriageJourney } from './journey/use-triage-journey'
export { useTriagePreviousAnswer } from './journey/use-triage-previous-answer'
export { useSelectService } from './service-choice/use-select-service'
export {
  BookingPrescriptionInformation,
  MediaUploadContainer,
  PetDetailsConfirmation,
  PetDetailsMoreInformation,
  PrescriptionInformation,
  PriceSection,
  ServiceCard,
  ServiceCardList,
  ServiceCardListDisabled,
  ServiceCardListLoader,
  ServiceCardWithQuery,
  ServiceDetailsInformation,
  ServiceSelection,
  ServiceSelectionPrescriptionInformation,
  VerticalServiceCardList,
  VerticalServiceCardListDisabled,
} from './service-components'
export { SERVICE_DETAILS_DIALOG_INFORMATION, SERVICE_DETAILS_ICONS, SERVICE_ICONS } from './service-tables'
export { MediaPreview, ServiceDetailsScreen, ServicesRoutes } from './services-routes'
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
  triageReducers as triageSliceReducer,
  triageSlicePath,
  type PendingAppointment,
} from './triage-slice'
export { videoUploadMiddleware, videoUploadReducer } from './video-upload-api'
