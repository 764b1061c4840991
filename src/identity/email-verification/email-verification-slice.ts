/*
 * Holds the reference of a pending e-mail check and whether the owner may be asked about it. The
 * reference arrives from a newly started verification or from storage at hydration, and goes once
 * the address is verified. The reducers touch only the state; emailVerifiedMiddleware writes and
 * removes the stored copy under the same key.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { asyncStore } from '~/packages/storage'

export const EMAIL_VERIFICATION_REF_KEY = 'EMAIL_VERIFICATION_REF'

export interface EmailVerificationState {
  /** Whether the account screen may ask about the verification. */
  shouldShow: boolean
  verificationRef?: string
}

const initialState: EmailVerificationState = { shouldShow: true }

/** Brings back the e-mail check that was pending when the application ended. */
export const hydrateEmailVerificationState = createAsyncThunk('emailVerification/REHYDRATE', async () => {
  // A failed read counts as nothing stored, so it doesn't reject the thunk.
  const reference = await asyncStore.getItem(EMAIL_VERIFICATION_REF_KEY).catch(() => null)
  return reference || undefined
})

const emailVerificationSlice = createSlice({
  name: 'emailVerification',
  initialState,
  reducers: {
    // Replaces the whole state, so an earlier reference is gone and the question stays hidden
    // until shouldShow is set to true.
    startedVerification: (_state, { payload }: PayloadAction<{ verificationRef: string }>) => ({
      ...payload,
      shouldShow: false,
    }),
    shouldShow: (state, { payload }: PayloadAction<boolean>) => {
      state.shouldShow = payload
    },
    verified: state => {
      state.verificationRef = undefined
    },
  },
  extraReducers: builder =>
    builder.addCase(hydrateEmailVerificationState.fulfilled, (state, { payload }) => {
      // Overwrites the present reference, even with undefined, so hydration has to come before a
      // new verification starts.
      state.verificationRef = payload
    }),
})

export const { startedVerification, shouldShow, verified: emailVerified } = emailVerificationSlice.actions
export const selectState = (state: { emailVerification: EmailVerificationState }) => state.emailVerification
export const editEmailReducers = { emailVerification: emailVerificationSlice.reducer }
