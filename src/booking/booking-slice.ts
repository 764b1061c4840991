import { createSlice } from '@reduxjs/toolkit'

/** No time is held while the slot's id is "0". */
const emptySlot = {
  id: '0',
  dateTime: '',
  veterinarian: { displayName: '', firstName: '', lastName: '', avatarUrl: '', languages: [] as string[], id: 0 },
  duration: 0,
  service: { id: 0, name: '', key: '', proactive_title: '', price: 0 },
  slotSpecification: { id: 0, duration: 0 },
  length: 0,
  timeZoneAbbreviation: '',
}

const bookingSlice = createSlice({
  name: 'booking',
  initialState: { slot: emptySlot, fallbackConcernArea: { key: '', text: '', serviceId: 0 } },
  reducers: {},
})

export const bookingSliceReducer = { [bookingSlice.name]: bookingSlice.reducer }
