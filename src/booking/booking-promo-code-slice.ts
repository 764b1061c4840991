import { createSlice } from '@reduxjs/toolkit'

interface BookingPromoCodeState {
  /** The code that the owner submitted last. */
  appliedPromoCodeIdentifier?: string
  promoCodeError?: string
}

const initialState: BookingPromoCodeState = {}

const bookingPromoCodeSlice = createSlice({ name: 'bookingPromoCode', initialState, reducers: {} })

export const bookingPromoCodeReducer = { [bookingPromoCodeSlice.name]: bookingPromoCodeSlice.reducer }
