import { createSlice } from '@reduxjs/toolkit'

/** The cards that the customer-messaging service has for the owner. */
const contentCardsSlice = createSlice({
  name: 'contentCards',
  initialState: { cards: [] as { id: string }[] },
  reducers: {},
})

export const contentCardsReducers = { [contentCardsSlice.name]: contentCardsSlice.reducer }
