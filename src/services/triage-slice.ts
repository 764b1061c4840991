import { createSlice } from '@reduxjs/toolkit'
import { emptyAnimal } from './empty-animal'

/** The appointment, the service and the pet of the booking in progress. An id of 0 stands for none. */
const initialState = {
  appointment: { id: 0, description: '', freeConfirmationStatus: null as string | null },
  service: {
    id: 0,
    key: 'veterinary',
    slug: '',
    name: '',
    title: '',
    description: '',
    mobileDescription: '',
    channel: '',
    proactive_title: '',
    service_translation: { proactive_title: '' },
    order: 0,
    public: 0,
    showOnWeb: 0,
    size: 0,
  },
  animal: emptyAnimal,
}

const triageSlice = createSlice({ name: 'triage', initialState, reducers: {} })

export const triageReducers = { [triageSlice.name]: triageSlice.reducer }
