import { createAsyncThunk, createSlice } from '@reduxjs/toolkit'
import { asyncStore } from '~/packages/storage'

const EMAIL_VERIFICATION_REF_KEY = 'EMAIL_VERIFICATION_REF'

interface EmailVerificationState {
  /** Whether the account screen may ask about the verification. */
  shouldShow: boolean
  verificationRef?: string
}

const initialState: EmailVerificationState = { shouldShow: true }

/** Brings back the e-mail check that was pending when the application ended. */
export const hydrateEmailVerificationState = createAsyncThunk('emailVerification/REHYDRATE', async () => {
  const reference = await asyncStore.getItem(EMAIL_VERIFICATION_REF_KEY).catch(() => null)
  return reference || undefined
})

const emailVerificationSlice = createSlice({
  name: 'emailVerification',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder.addCase(hydrateEmailVerificationState.fulfilled, (state, { payload }) => {
      state.verificationRef = payload
    }),
})

export const editEmailReducers = { [emailVerificationSlice.name]: emailVerificationSlice.reducer }
