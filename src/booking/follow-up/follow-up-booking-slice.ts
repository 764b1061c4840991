import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** A free time that the service offers for a follow-up. */
export interface VetAvailableTime {
  dateTime: string
  price: { amount: number }
  veterinary: { id: number; display_name: string; avatarUrl: string }
}

interface FollowUpBookingState {
  /** With the vet who treated the case. */
  sameVetAvailableTime?: VetAvailableTime | null
  anyVetAvailableTime?: VetAvailableTime | null
}

const initialState: FollowUpBookingState = {}

const followUpBookingSlice = createSlice({
  name: 'followUpBooking',
  initialState,
  reducers: {
    setSameVetAvailableTime: (state, { payload }: PayloadAction<VetAvailableTime | null | undefined>) => {
      state.sameVetAvailableTime = payload
    },
    setAnyVetAvailableTime: (state, { payload }: PayloadAction<VetAvailableTime | null | undefined>) => {
      state.anyVetAvailableTime = payload
    },
  },
})

export const { setAnyVetAvailableTime, setSameVetAvailableTime } = followUpBookingSlice.actions

/** @public */
export const followUpBookingSliceReducerPath = followUpBookingSlice.name
export const followUpBookingSliceReducer = followUpBookingSlice.reducer
export const followUpBookingReducers = { [followUpBookingSliceReducerPath]: followUpBookingSliceReducer }

export const selectState = (state: { followUpBooking: FollowUpBookingState }) => state.followUpBooking
