import { createSlice } from '@reduxjs/toolkit'

interface AnimalState {
  /** The pet that is chosen on the home screen. */
  selectedAnimal?: { id: number }
}

const INITIAL_STATE: AnimalState = {}

export const animalSlice = createSlice({ name: 'animal', initialState: INITIAL_STATE, reducers: {} })
