import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getAppointment } from '~/src/services'
import { bookingConfirmationIsFulfilled } from './booking-confirmation-api'
import type { ReservedSlot } from './slot'
import { slotReservationApi } from './slot-reservation-api'

/** One answer to the question what troubles the pet, for owners without a triage journey. */
export interface FallbackConcernArea {
  key: string
  text: string
  /** The service that the answer leads to. */
  serviceId: number
  /** "vet" sends a service that has a queue to the choice of a time instead. */
  triage?: string
}

interface ChosenConcernArea extends FallbackConcernArea {
  /** It says nothing about the next appointment. */
  appointmentId: number
}

export interface BookingState {
  /** The time that is held for the owner; an id of "0" stands for none. */
  slot: ReservedSlot
  fallbackConcernArea: FallbackConcernArea | ChosenConcernArea
  /** Its time is the owner's, and is no longer let go. */
  bookedAppointmentId?: number
  /** Its booking was asked for: the time may be the owner's although the answer got lost. */
  requestedAppointmentId?: number
  /** The request for the time that the owner chose last, also while it has no answer yet. */
  lastChoice?: string
}

const emptySlot: ReservedSlot = {
  id: '0',
  dateTime: '',
  veterinarian: { displayName: '', firstName: '', lastName: '', avatarUrl: '', languages: [], id: 0 },
  duration: 0,
  service: { id: 0, name: '', key: '', proactive_title: '', price: 0 },
  slotSpecification: { id: 0, duration: 0 },
  length: 0,
  timeZoneAbbreviation: '',
}

const noConcernArea: FallbackConcernArea = { key: '', text: '', serviceId: 0 }

const initialState: BookingState = { slot: emptySlot, fallbackConcernArea: noConcernArea }

const bookingSlice = createSlice({
  name: 'booking',
  initialState,
  reducers: {
    setSlot: (state, { payload }: PayloadAction<ReservedSlot>) => {
      state.slot = payload
    },
    clearSlotInfo: state => {
      state.slot = emptySlot
    },
    setFallbackConcernArea: (state, { payload }: PayloadAction<ChosenConcernArea>) => {
      state.fallbackConcernArea = payload
    },
    bookingRequested: (state, { payload: appointmentId }: PayloadAction<number>) => {
      state.requestedAppointmentId = appointmentId
    },
    /** The provider's page has said so, and may know it before the service does. */
    bookingPaid: (state, { payload: appointmentId }: PayloadAction<number>) => {
      state.bookedAppointmentId = appointmentId
    },
    /** The owner's list has it, although the answer to the request itself got lost. */
    bookingFound: (state, { payload: appointmentId }: PayloadAction<number>) => {
      state.bookedAppointmentId = appointmentId
    },
  },
  extraReducers: builder =>
    builder
      .addMatcher(bookingConfirmationIsFulfilled, (state, { meta }) => {
        state.bookedAppointmentId = meta.arg.originalArgs.appointmentId
      })
      .addMatcher(slotReservationApi.endpoints.createReservation.matchPending, (state, { meta }) => {
        state.lastChoice = meta.requestId
      }),
})

export const { setSlot, clearSlotInfo, setFallbackConcernArea, bookingRequested, bookingPaid, bookingFound } =
  bookingSlice.actions

/** @public */
export const bookingSlicePath = bookingSlice.name
export const bookingSliceReducer = { [bookingSlicePath]: bookingSlice.reducer }

export interface StateWithBooking {
  booking: BookingState
}

const getBooking = ({ booking }: StateWithBooking) => booking

export const getSlot = createSelector([getBooking], ({ slot }) => slot)

export const getBookedAppointmentId = ({ booking }: StateWithBooking) => booking.bookedAppointmentId
export const getRequestedAppointmentId = ({ booking }: StateWithBooking) => booking.requestedAppointmentId
export const getLastChoice = ({ booking }: StateWithBooking) => booking.lastChoice

/** The answer that was given for the appointment in progress. */
export const getFallbackConcernArea = createSelector(
  [getBooking, getAppointment],
  ({ fallbackConcernArea: area }, { id }) =>
    'appointmentId' in area && area.appointmentId === id ? area : noConcernArea,
)
