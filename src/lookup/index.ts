export { partnerLookupReducers } from './animal-validation-slice'
export { lookupMiddlewares, lookupReducers } from './bankid-qr-code-api'
export { LookupRoutes } from './lookup-routes'
