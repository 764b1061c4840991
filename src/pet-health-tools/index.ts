export { HealthCheckCard } from './cards/health-check-card'
export type { BrazeHomeContentCard, CustomToolContentCard, HomeContentCard } from './home-content-card'
export { isHealthToolExpired } from './is-health-tool-expired'
export { normalizeHealthTools, type NormalizedHealthTool } from './normalize-health-tools'
export { onHealthToolPress } from './on-health-tool-press'
export { pendingHealthAssessmentReducer } from './pending-health-assessment-slice'
export { pendingHealthAssessmentsApi } from './pending-health-assessments-api'
export {
  useEvaluateQuestionnaireHealthToolMutation,
  useGetAnimalAllHealthToolsQuery,
  useGetAnimalWeightTrackerResultsHistoryQuery,
  useUpdateAnimalHealthToolReminderMutation,
  useUpdateAnimalTrackedWeightMutation,
} from './pet-health-tools-api'
export {
  AnimalHealthAssessmentsSection,
  CustomHealthToolCard,
  ScaleIllustration,
  SingleHealthCheckContentCardSection,
  WeightIllustration,
} from './pet-health-tools-components'
export {
  PetHealthToolsRoutes,
  PetHealthToolsSheetPages,
  SelectWeightTrackingReminderBottomSheet,
} from './pet-health-tools-routes'
export { TOOL_ICONS } from './tool-icons'
export { useIsWeightTrackingSupported } from './use-is-weight-tracking-supported'
export { useNavigateToAnimalWeight } from './use-navigate-to-animal-weight'
export { useOfferedHealthTools } from './use-offered-health-tools'
export { usePendingHealthAssessments } from './use-pending-health-assessments'
export { CartesianChart } from './weight-chart/lazy-cartesian-chart'
export { MOCKS } from './weight-chart/mocks'
