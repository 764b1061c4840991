import { createSlice } from '@reduxjs/toolkit'

const seenCaseEventsSlice = createSlice({
  name: 'seenCaseEvents',
  initialState: { seenEvents: {} as Record<string, boolean> },
  reducers: {},
})

export const casesReducers = { [seenCaseEventsSlice.name]: seenCaseEventsSlice.reducer }
