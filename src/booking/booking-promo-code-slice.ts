import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export interface BookingPromoCodeState {
  /** The code that the owner submitted last. */
  appliedPromoCodeIdentifier?: string
  /** The service's own words. */
  promoCodeError?: string
}

const initialState: BookingPromoCodeState = {}

export const bookingPromoCodeSlice = createSlice({
  name: 'bookingPromoCode',
  initialState,
  reducers: {
    setAppliedPromoCodeIdentifier: (state, { payload }: PayloadAction<string | undefined>) => {
      state.appliedPromoCodeIdentifier = payload
    },
    setPromoCodeError: (state, { payload }: PayloadAction<string | undefined>) => {
      state.promoCodeError = payload
    },
    clearBookingPromoCodeState: () => initialState,
  },
})

export const bookingPromoCodeActions = bookingPromoCodeSlice.actions
export const bookingPromoCodeReducer = { [bookingPromoCodeSlice.name]: bookingPromoCodeSlice.reducer }

/** @public */
export default bookingPromoCodeSlice.reducer

interface StateWithPromoCode {
  bookingPromoCode: BookingPromoCodeState
}

export const selectAppliedPromoCodeIdentifier = ({ bookingPromoCode }: StateWithPromoCode) =>
  bookingPromoCode.appliedPromoCodeIdentifier
export const selectPromoCodeError = ({ bookingPromoCode }: StateWithPromoCode) => bookingPromoCode.promoCodeError
