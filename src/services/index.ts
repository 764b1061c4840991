export { ServicesRoutes } from './services-routes'
export { TriageRoutes } from './triage-routes'
export { triageReducers } from './triage-slice'
export { videoUploadMiddleware, videoUploadReducer } from './video-upload-api'
