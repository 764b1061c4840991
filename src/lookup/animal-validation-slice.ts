import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Animal } from '~/packages/service-access'
import type { Service } from '~/src/services'

/** What the owner was about to book. Without a service it is chosen later. */
export interface InterruptedBooking {
  animal: Animal
  service?: Service
}

interface AnimalValidationState {
  /** Waits for its insurer, and then for the owner. */
  booking?: InterruptedBooking
  /** The pet whose insurer is being chosen is only being added. */
  isNewAnimal: boolean
  withoutInsuranceDialogVisible: boolean
  moveToBooking: boolean
  /** Stays set until the insurer is linked: the screens on that road lead back to the booking. */
  moveToInsuranceSelection: boolean
  showRemoveInsuranceDialog: boolean
  /** Stays set as the one above does. */
  moveToSelectPolicy: boolean
  moveToPetProfile: boolean
}

const initialState: AnimalValidationState = {
  isNewAnimal: false,
  withoutInsuranceDialogVisible: false,
  moveToBooking: false,
  moveToInsuranceSelection: false,
  showRemoveInsuranceDialog: false,
  moveToSelectPolicy: false,
  moveToPetProfile: false,
}

/**
 * The booking that the check of a pet's insurance interrupts, and where the owner wants to go from there. It begins with
 * `bookingInterrupted`, goes on with `useResumeBooking`, and `resetAnimalValidation` gives it up. The dialogs' buttons
 * can only send actions; `useValidateAnimal` does what they ask for.
 */
const animalValidationSlice = createSlice({
  name: 'animalValidation',
  initialState,
  reducers: {
    bookingInterrupted: (_state, { payload }: PayloadAction<InterruptedBooking>) => ({
      ...initialState,
      booking: payload,
    }),
    insurerWanted: (state, { payload }: PayloadAction<{ isNewAnimal: boolean }>) => {
      state.isNewAnimal = payload.isNewAnimal
    },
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
  bookingInterrupted,
  goToPetProfile,
  insurerWanted,
  removeInsurance,
  resetAnimalValidation,
  selectPolicy,
  showWithoutInsuranceDialog,
} = animalValidationSlice.actions

export const partnerLookupReducers = { [animalValidationSlice.name]: animalValidationSlice.reducer }

export const selectAnimalValidationState = (state: { animalValidation: AnimalValidationState }) =>
  state.animalValidation
