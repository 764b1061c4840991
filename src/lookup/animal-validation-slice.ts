import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Where the owner wants to go when a pet's insurance doesn't cover the booking. */
const initialState = {
  withoutInsuranceDialogVisible: false,
  moveToBooking: false,
  /** Stays set until the insurer is linked: the screens on that road lead back to the booking. */
  moveToInsuranceSelection: false,
  showRemoveInsuranceDialog: false,
  /** Stays set as the one above does. */
  moveToSelectPolicy: false,
  moveToPetProfile: false,
}

/** The dialogs' buttons can only send actions; `useValidateAnimal` does what they ask for. */
const animalValidationSlice = createSlice({
  name: 'animalValidation',
  initialState,
  reducers: {
    showWithoutInsuranceDialog: (state, { payload }: PayloadAction<boolean>) => {
      state.withoutInsuranceDialogVisible = payload
    },
    approveWithoutInsuranceBooking: state => {
      state.withoutInsuranceDialogVisible = false
      state.moveToBooking = true
    },
    addInsurance: state => {
      state.moveToInsuranceSelection = true
    },
    removeInsurance: state => {
      state.showRemoveInsuranceDialog = true
    },
    selectPolicy: state => {
      state.moveToSelectPolicy = true
    },
    goToPetProfile: state => {
      state.moveToPetProfile = true
    },
    resetAnimalValidation: () => initialState,
  },
})

export const {
  addInsurance,
  approveWithoutInsuranceBooking,
  goToPetProfile,
  removeInsurance,
  resetAnimalValidation,
  selectPolicy,
  showWithoutInsuranceDialog,
} = animalValidationSlice.actions

export const partnerLookupReducers = { [animalValidationSlice.name]: animalValidationSlice.reducer }

export const selectAnimalValidationState = (state: { animalValidation: typeof initialState }) => state.animalValidation
