import { idsApiMiddleware, idsApiReducer } from './api/ids-api'
import { editEmailReducers } from './email-verification/email-verification-slice'
import { emailVerifiedMiddleware } from './email-verification/email-verified-middleware'
import { onboardingFlowSliceReducer } from './onboarding/onboarding-flow-slice'
import { UpdatePhoneReducers } from './phone-verification/phone-verification-slice'
import { ownerChangeListener } from './signed-in/owner-change-listener'

export const identityReducers = {
  ...UpdatePhoneReducers,
  ...editEmailReducers,
  ...idsApiReducer,
  ...onboardingFlowSliceReducer,
}

export const identityMiddlewares = [emailVerifiedMiddleware, idsApiMiddleware, ownerChangeListener.middleware]
