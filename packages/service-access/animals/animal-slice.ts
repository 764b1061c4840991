import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Animal } from './animal'

interface AnimalState {
  /** The pet that is chosen on the home screen. */
  selectedAnimal?: Animal
}

const INITIAL_STATE: AnimalState = {}

export const animalSlice = createSlice({
  name: 'animal',
  initialState: INITIAL_STATE,
  reducers: {
    setSelectedAnimal: (state, { payload }: PayloadAction<Animal | undefined>) => {
      state.selectedAnimal = payload
    },
  },
})

export const { setSelectedAnimal } = animalSlice.actions
export const getSelectedAnimal = ({ animal }: { animal: AnimalState }) => animal.selectedAnimal
