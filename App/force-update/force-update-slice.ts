/*
 * Keeps the service's requests to update, a hard and a soft one, which are set and read
 * independently of each other. The listener for answers dispatches the setters, and the selectors
 * look under the slice's name, so the reducer must be mounted under that key, as
 * `forceUpdateReducers` does.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Where a newer version is to be had. */
export interface UpdateRequest {
  android: string
  ios: string
}

export interface SoftUpdateRequest extends UpdateRequest {
  /** What the owner's "later" does besides closing the notice. */
  action: 'just-inform' | 'reset-to-home'
}

interface ForceUpdateState {
  appLocked?: UpdateRequest
  appSoftLocked?: SoftUpdateRequest
}

const initialState: ForceUpdateState = {}

const forceUpdateSlice = createSlice({
  name: 'forceUpdateAppLock',
  initialState,
  reducers: {
    // A later hard request replaces the links, but no action of this slice takes the lock away
    // again.
    setAppLocked: (state, { payload }: PayloadAction<UpdateRequest>) => {
      state.appLocked = payload
    },
    // An undefined payload clears the soft request.
    setAppSoftLocked: (state, { payload }: PayloadAction<SoftUpdateRequest | undefined>) => {
      state.appSoftLocked = payload
    },
  },
})

export const { setAppLocked, setAppSoftLocked } = forceUpdateSlice.actions
export const forceUpdateLockAppReducer = forceUpdateSlice.reducer
export const forceUpdateReducers = { [forceUpdateSlice.name]: forceUpdateLockAppReducer }

interface State {
  forceUpdateAppLock: ForceUpdateState
}

export const getForceUpgradeAppLock = ({ forceUpdateAppLock }: State) => forceUpdateAppLock.appLocked
export const getForceUpgradeAppSoftLock = ({ forceUpdateAppLock }: State) => forceUpdateAppLock.appSoftLocked
