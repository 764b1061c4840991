import { createSlice } from '@reduxjs/toolkit'

/** A free time that the service offers for a follow-up. */
interface VetAvailableTime {
  dateTime: string
  price: { amount: number }
  veterinary: { id: number; display_name: string; avatarUrl: string }
}

interface FollowUpBookingState {
  sameVetAvailableTime?: VetAvailableTime | null
  anyVetAvailableTime?: VetAvailableTime | null
}

const initialState: FollowUpBookingState = {}

const followUpBookingSlice = createSlice({ name: 'followUpBooking', initialState, reducers: {} })

export const followUpBookingReducers = { [followUpBookingSlice.name]: followUpBookingSlice.reducer }
