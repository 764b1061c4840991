/*
 * Keeps two facts about the current sign-in in the Redux store: whether it is a sign-up, and which
 * partner was chosen beforehand. Each has an action that sets it and one that puts it back to its
 * initial value. The selectors read both from the root state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface OnboardingFlowState {
  isSignUp: boolean
  /** The organisation whose membership link the owner followed before signing in. */
  preselectedPartnerId: number | null
}

const initialState: OnboardingFlowState = { isSignUp: false, preselectedPartnerId: null }

const onboardingFlowSlice = createSlice({
  name: 'onboardingFlow',
  initialState,
  reducers: {
    setIsSignUp: (state, { payload }: PayloadAction<boolean>) => {
      state.isSignUp = payload
    },
    clearIsSignUp: state => {
      state.isSignUp = false
    },
    setPreselectedPartnerId: (state, { payload }: PayloadAction<number>) => {
      state.preselectedPartnerId = payload
    },
    clearPreselectedPartnerId: state => {
      state.preselectedPartnerId = null
    },
  },
})

export const { setIsSignUp, clearIsSignUp, setPreselectedPartnerId, clearPreselectedPartnerId } =
  onboardingFlowSlice.actions

/**
 * Keyed by the slice's own name, ready to be spread into a root reducer. The selectors below find
 * the state only under that same key.
 */
export const onboardingFlowSliceReducer = { [onboardingFlowSlice.name]: onboardingFlowSlice.reducer }

interface State {
  onboardingFlow: OnboardingFlowState
}

export const getIsSignUp = ({ onboardingFlow }: State) => onboardingFlow.isSignUp
export const getPreselectedPartnerId = ({ onboardingFlow }: State) => onboardingFlow.preselectedPartnerId
