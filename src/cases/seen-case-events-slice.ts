import { createSlice } from '@reduxjs/toolkit'

const seenCaseEventsSlice = createSlice({
  name: 'seenCaseEvents',
  initialState: { seenEvents: {} },
  reducers: {},
})

export const casesReducers = { [seenCaseEventsSlice.name]: seenCaseEventsSlice.reducer }
