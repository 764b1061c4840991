export { pendingHealthAssessmentReducer } from './pending-health-assessment-slice'
export { PetHealthToolsRoutes, PetHealthToolsSheetPages } from './pet-health-tools-routes'
