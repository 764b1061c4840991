export { callSliceReducer, callSliceReducerPath } from './call-slice'
export { ConsultationRoutes } from './consultation-routes'
export { consultationMiddlewares } from './consultation-middlewares'
