export { callSliceReducer, callSliceReducerPath } from './call-slice'
export { ConsultationRoutes, ConsultationSheetPages } from './consultation-routes'
export { consultationMiddlewares } from './consultation-middlewares'
