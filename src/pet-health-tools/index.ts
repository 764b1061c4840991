export { pendingHealthAssessmentReducer } from './pending-health-assessment-slice'
export { PetHealthToolsRoutes } from './pet-health-tools-routes'
