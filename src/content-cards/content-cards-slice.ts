import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ContentCard } from './content-card'

const initialState: { cards: ContentCard[] } = { cards: [] }

/** The cards that the customer-messaging service has for the owner. */
const contentCardsSlice = createSlice({
  name: 'contentCards',
  initialState,
  reducers: {
    // The same list arrives once for each screen that waits for it. Then nothing is to be drawn anew.
    setCards: (state, { payload }: PayloadAction<ContentCard[]>) =>
      JSON.stringify(state.cards) === JSON.stringify(payload) ? state : { cards: payload },
    removeCard: (state, { payload: removed }: PayloadAction<string>) => {
      state.cards = state.cards.filter(({ id }) => id !== removed)
    },
  },
  selectors: { getContentCards: state => state.cards },
})

export const { setCards, removeCard } = contentCardsSlice.actions
export const { getContentCards } = contentCardsSlice.selectors

export const contentCardsReducers = { [contentCardsSlice.name]: contentCardsSlice.reducer }
