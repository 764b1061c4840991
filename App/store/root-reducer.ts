import { combineReducers } from '@reduxjs/toolkit'
import {
  animalsApiReducers,
  appointmentsReducer,
  appointmentsReducerPath,
  quilmarApiReducer,
  useCountryReducers,
  userReducer,
} from '~/packages/service-access'
import { bookingReducers, followUpBookingReducers } from '~/src/booking'
import { casesReducers, checkinFlowReducer, checkinFlowReducerPath } from '~/src/cases'
import { callSliceReducer, callSliceReducerPath } from '~/src/consultation'
import { contentCardsReducers } from '~/src/content-cards'
import { identityReducers, ownerSignedOut } from '~/src/identity'
import { lookupReducers, partnerLookupReducers } from '~/src/lookup'
import { pendingHealthAssessmentReducer } from '~/src/pet-health-tools'
import { triageReducers, videoUploadReducer } from '~/src/services'
import { forceUpdateReducers } from '../force-update/force-update-slice'

const allReducers = combineReducers({
  [appointmentsReducerPath]: appointmentsReducer,
  [callSliceReducerPath]: callSliceReducer,
  ...partnerLookupReducers,
  ...userReducer,
  ...useCountryReducers,
  ...bookingReducers,
  ...casesReducers,
  ...triageReducers,
  ...forceUpdateReducers,
  ...lookupReducers,
  ...animalsApiReducers,
  ...identityReducers,
  ...contentCardsReducers,
  ...followUpBookingReducers,
  [checkinFlowReducerPath]: checkinFlowReducer,
  ...pendingHealthAssessmentReducer,
  ...quilmarApiReducer,
  ...videoUploadReducer,
})

/** At sign-out every feature forgets the owner. The market, the language and the request for an update stay. */
export const rootReducer: typeof allReducers = (state, action) => {
  if (!state || !ownerSignedOut.match(action)) return allReducers(state, action)
  const { country, forceUpdateAppLock } = state
  return allReducers({ country, forceUpdateAppLock }, action)
}
