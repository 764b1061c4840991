import { createSlice } from '@reduxjs/toolkit'

interface CheckinFlowState {
  isActive: boolean
  isDevMode: boolean
  currentStep: string
  previousStep: string | null
  nextStep: string | null
  data: { id: number } | null
  symptoms: string | null
  assistance: string | null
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

const checkinFlowSlice = createSlice({ name: 'checkinFlow', initialState, reducers: {} })

export const checkinFlowReducerPath = checkinFlowSlice.name
export const checkinFlowReducer = checkinFlowSlice.reducer
