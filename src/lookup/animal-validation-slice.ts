import { createSlice } from '@reduxjs/toolkit'

/** Where the owner wants to go when a pet's insurance doesn't cover the booking. */
const initialState = {
  withoutInsuranceDialogVisible: false,
  moveToBooking: false,
  moveToInsuranceSelection: false,
  showRemoveInsuranceDialog: false,
  moveToSelectPolicy: false,
  moveToPetProfile: false,
}

const animalValidationSlice = createSlice({ name: 'animalValidation', initialState, reducers: {} })

export const partnerLookupReducers = { [animalValidationSlice.name]: animalValidationSlice.reducer }
