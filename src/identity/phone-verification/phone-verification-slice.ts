/*
 * Keeps the reference of one verification in the store, null until the first is set. A later
 * `setVerificationRef` replaces it, so the selector gives the latest one.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface PhoneVerificationState {
  /** Names the verification whose code the owner is about to type. */
  verificationRef: string | null
}

const initialState: PhoneVerificationState = { verificationRef: null }

const phoneVerificationSlice = createSlice({
  name: 'phoneVerification',
  initialState,
  reducers: {
    setVerificationRef: (state, { payload }: PayloadAction<string>) => {
      state.verificationRef = payload
    },
  },
})

export const { setVerificationRef } = phoneVerificationSlice.actions

/**
 * Has to sit at the root of the state under this key, because the selector looks for
 * `phoneVerification` there.
 */
export const UpdatePhoneReducers = { [phoneVerificationSlice.name]: phoneVerificationSlice.reducer }

export const getVerificationRefSelector = ({ phoneVerification }: { phoneVerification: PhoneVerificationState }) =>
  phoneVerification.verificationRef
