/*
 * Keeps the ids of opened events in the store, with an action to add one, an action to forget them
 * all and a selector to read them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface SeenCaseEventsState {
  /**
   * Used as a set: an id that is absent is unseen, and adding it twice changes nothing.
   */
  seenEvents: Record<number, true>
}

const initialState: SeenCaseEventsState = { seenEvents: {} }

/** What the owner has opened since the start, before the service tells it. */
const seenCaseEventsSlice = createSlice({
  name: 'seenCaseEvents',
  initialState,
  reducers: {
    addSeenCaseEvent: (state, { payload: eventId }: PayloadAction<number>) => {
      state.seenEvents[eventId] = true
    },
    // Returning a value replaces the whole state.
    clearSeenCaseEvents: () => initialState,
  },
})

/** @public */
export const seenCaseEventsReducerPath = seenCaseEventsSlice.name
export const { addSeenCaseEvent, clearSeenCaseEvents } = seenCaseEventsSlice.actions
export const casesReducers = { [seenCaseEventsReducerPath]: seenCaseEventsSlice.reducer }

export const getSeenCaseEvents = (state: { [seenCaseEventsReducerPath]: SeenCaseEventsState }) =>
  state.seenCaseEvents.seenEvents
