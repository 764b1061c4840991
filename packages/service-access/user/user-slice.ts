/*
 * Keeps whether the current sign-in began as a sign-up.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface UserState {
  /** The current sign-in began as a sign-up. */
  isSignUp: boolean
}

export const INITIAL_STATE: UserState = { isSignUp: false }

const userSlice = createSlice({
  name: 'user',
  initialState: INITIAL_STATE,
  reducers: {
    // Merges, so a field that the payload leaves out keeps its value.
    setUser: (state, { payload }: PayloadAction<Partial<UserState>>) => ({ ...state, ...payload }),
  },
})

export const { setUser } = userSlice.actions
export const userSliceReducerPath = userSlice.name
export const userSliceReducer = userSlice.reducer
/**
 * Expects the reducer under the slice's name, `user`.
 */
export const getIsSignUp = ({ user }: { user: UserState }) => user.isSignUp
