import { createSlice } from '@reduxjs/toolkit'

/** What the owner has seen of the health checks that are due and the pets that lack details. It survives restarts. */
const INITIAL_STATE = {
  seenAssessmentIds: [] as string[],
  seenIncompleteAnimalIds: [] as string[],
}

const pendingHealthAssessmentSlice = createSlice({
  name: 'pendingHealthAssessment',
  initialState: INITIAL_STATE,
  reducers: {},
})

export const pendingHealthAssessmentReducer = {
  [pendingHealthAssessmentSlice.name]: pendingHealthAssessmentSlice.reducer,
}
