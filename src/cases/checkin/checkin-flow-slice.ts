/*
 * Holds the one check-in in progress: its record, the owner's answers and the step on display. A
 * step changes in two moves: `nextStep` announces it while the old card is still there, then
 * `setCurrentStep` and `clearNextStep` complete the change. Opening starts with `resetState`,
 * since that also lowers `isActive` and drops the record and answers.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AssistanceKey, CheckinRecord, SymptomKey } from './checkin-record'
import type { CheckinStep } from './checkin-step'

export interface CheckinFlowState {
  isActive: boolean
  /** The developer menu tries the check-in out: nothing is submitted. */
  isDevMode: boolean
  currentStep: CheckinStep
  previousStep: CheckinStep | null
  /** Asked for and not yet shown: the step on display leaves first. */
  nextStep: CheckinStep | null
  data: CheckinRecord | null
  symptoms: SymptomKey | null
  assistance: AssistanceKey | null
}

const initialState: CheckinFlowState = {
  isActive: false,
  isDevMode: false,
  currentStep: 'initial_check',
  previousStep: null,
  nextStep: null,
  data: null,
  symptoms: null,
  assistance: null,
}

/**
 * Makes no request: it passes on the record it is given. Without one it is rejected, which no
 * reducer here handles, so `data` stays as it was.
 */
export const fetchCheckinData = createAsyncThunk<CheckinRecord, CheckinRecord | undefined>(
  'checkinFlow/fetchCheckins',
  (record, { rejectWithValue }) => record ?? rejectWithValue('No check-in data available'),
)

const checkinFlowSlice = createSlice({
  name: 'checkinFlow',
  initialState,
  reducers: {
    // `void` keeps the assigned value from being returned, because Immer refuses a reducer that
    // both changes the draft and returns something else.
    setNextStep: (state, { payload }: PayloadAction<CheckinStep>) => void (state.nextStep = payload),
    // The old step is saved before it is overwritten: going from `initial_check` to `csat` leaves
    // `initial_check` in `previousStep`.
    setCurrentStep: (state, { payload }: PayloadAction<CheckinStep>) => {
      state.previousStep = state.currentStep
      state.currentStep = payload
    },
    clearNextStep: state => void (state.nextStep = null),
    setSymptoms: (state, { payload }: PayloadAction<SymptomKey>) => void (state.symptoms = payload),
    setAssistance: (state, { payload }: PayloadAction<AssistanceKey>) => void (state.assistance = payload),
    activateModal: state => void (state.isActive = true),
    // Hides the check-in but keeps its record and answers until the next `resetState`.
    destroyModal: state => void (state.isActive = false),
    // Builds a new state from the initial one, except that `previousStep` and `nextStep` survive.
    // Whoever closes a check-in must therefore clear `nextStep`.
    resetState: (
      { previousStep, nextStep },
      { payload }: PayloadAction<{ data?: CheckinRecord; isDevMode?: boolean } | undefined>,
    ) => ({
      ...initialState,
      previousStep,
      nextStep,
      data: payload?.data ?? null,
      isDevMode: payload?.isDevMode ?? false,
    }),
  },
  extraReducers: builder =>
    void builder.addCase(fetchCheckinData.fulfilled, (state, { payload }) => {
      state.data = payload
    }),
})

export const {
  activateModal,
  clearNextStep,
  destroyModal,
  resetState,
  setAssistance,
  setCurrentStep,
  setNextStep,
  setSymptoms,
} = checkinFlowSlice.actions

/**
 * The store has to mount the reducer under this same key, `checkinFlow`, where `getCheckinFlow`
 * looks for it.
 */
export const checkinFlowReducerPath = checkinFlowSlice.name
export const checkinFlowReducer = checkinFlowSlice.reducer

export interface WithCheckinFlow {
  checkinFlow: CheckinFlowState
}

export const getCheckinFlow = ({ checkinFlow }: WithCheckinFlow) => checkinFlow
