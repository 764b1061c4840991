/*
 * Two lists of string keys remember what was already shown, so the same notice needn't be raised
 * twice. The mark reducers merge new keys in, and the selectors hand the lists out as they are.
 * The keys must start with the pet's id and an underscore, since that prefix is how one pet's
 * entries are removed from both lists.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface PendingHealthAssessmentState {
  /** A pet's id and a health check that was due: "12_body_condition". */
  seenAssessmentIds: string[]
  /** "12_incomplete". */
  seenIncompleteAnimalIds: string[]
}

/** What the owner has seen of the health checks that are due and the pets that lack details. It survives restarts. */
const INITIAL_STATE: PendingHealthAssessmentState = {
  seenAssessmentIds: [],
  seenIncompleteAnimalIds: [],
}

/**
 * A Set drops repeats and keeps the first position: ['a', 'b'] and ['b', 'c'] give ['a', 'b',
 * 'c'].
 */
const union = (seen: string[], added: string[]) => [...new Set([...seen, ...added])]

const pendingHealthAssessmentSlice = createSlice({
  name: 'pendingHealthAssessment',
  initialState: INITIAL_STATE,
  reducers: {
    markAssessmentAsSeen: (state, { payload }: PayloadAction<string[]>) => {
      state.seenAssessmentIds = union(state.seenAssessmentIds, payload)
    },
    markIncompleteAnimalAsSeen: (state, { payload }: PayloadAction<string[]>) => {
      state.seenIncompleteAnimalIds = union(state.seenIncompleteAnimalIds, payload)
    },
    removeNotificationKey: (state, { payload: animalId }: PayloadAction<number>) => {
      // The underscore ends the id. For pet 1 the prefix "1_" matches "1_incomplete" but leaves
      // "12_incomplete" alone.
      const isOfOther = (key: string) => !key.startsWith(`${animalId}_`)
      state.seenAssessmentIds = state.seenAssessmentIds.filter(isOfOther)
      state.seenIncompleteAnimalIds = state.seenIncompleteAnimalIds.filter(isOfOther)
    },
    clearSeenNotifications: () => INITIAL_STATE,
  },
  selectors: {
    getSeenAssessmentIds: state => state.seenAssessmentIds,
    getSeenIncompleteAnimalIds: state => state.seenIncompleteAnimalIds,
  },
})

export const { markAssessmentAsSeen, markIncompleteAnimalAsSeen, removeNotificationKey, clearSeenNotifications } =
  pendingHealthAssessmentSlice.actions
export const { getSeenAssessmentIds, getSeenIncompleteAnimalIds } = pendingHealthAssessmentSlice.selectors

/**
 * Keyed by the slice's own name, because the slice's selectors look for their state under that
 * key.
 */
export const pendingHealthAssessmentReducer = {
  [pendingHealthAssessmentSlice.name]: pendingHealthAssessmentSlice.reducer,
}
