export { HealthCheckCard } from './health-check-card'
export type { BrazeHomeContentCard, CustomToolContentCard, HomeContentCard } from './home-content-card'
export { isHealthToolExpired } from './is-health-tool-expired'
export { normalizeHealthTools } from './normalize-health-tools'
export { onHealthToolPress } from './on-health-tool-press'
export { pendingHealthAssessmentReducer } from './pending-health-assessment-slice'
export {
  useEvaluateQuestionnaireHealthToolMutation,
  useGetAnimalAllHealthToolsQuery,
  useGetAnimalWeightTrackerResultsHistoryQuery,
  useUpdateAnimalHealthToolReminderMutation,
  useUpdateAnimalTrackedWeightMutation,
} from './pet-health-tools-api'
export { PetHealthToolsRoutes, PetHealthToolsSheetPages } from './pet-health-tools-routes'
export { SingleHealthCheckContentCardSection } from './single-health-check-content-card-section'
export { TOOL_ICONS } from './tool-icons'
export { useIsWeightTrackingSupported } from './use-is-weight-tracking-supported'
export { useNavigateToAnimalWeight } from './use-navigate-to-animal-weight'
export { usePendingHealthAssessments } from './use-pending-health-assessments'
