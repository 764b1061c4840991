import { configureStore } from '@reduxjs/toolkit'
import { COUNTRY_DETAILS } from '~/packages/constants'
import {
  animalsApiMiddleware,
  animalsApiReducers,
  setCountry,
  useCountryReducers,
  userMiddleware,
  userReducer,
  userToken,
} from '~/packages/service-access'
import { createMockAnimal } from '~/packages/service-access/fixtures'
import { setAnimal, setAppointment, setService, triageReducers, INITIAL_STATE, type ServicePrice } from '~/src/services'
import { setSlot } from './booking-slice'
import { bookingMiddlewares, bookingReducers } from './booking-store'
import type { ReservedSlot } from './slot'

export const aSlot = (overrides: Partial<ReservedSlot> = {}): ReservedSlot => ({
  id: '41',
  dateTime: '2026-03-12T02:15:00.000Z',
  veterinarian: { id: 3, displayName: 'Amara Okafor', firstName: '', lastName: '', avatarUrl: '', languages: [] },
  duration: 15,
  service: { id: 1, name: 'Veterinarian', key: 'veterinary', price: 20, proactive_title: '' },
  slotSpecification: { id: 5, duration: 15 },
  length: 15,
  timeZoneAbbreviation: 'UTC',
  ...overrides,
})

export const aSlotPrice = (overrides: Partial<ServicePrice> = {}): ServicePrice => ({
  amount: 24,
  grossPrice: 24,
  netPrice: 20,
  discountAmount: 0,
  priceType: 'normal',
  tax: 4,
  taxRate: 0.2,
  taxes: [{ description: 'VAT', taxRate: 20, taxAmount: 4 }],
  discounts: null,
  discardedDiscounts: [],
  currency: {
    id: 1,
    currency: 'Pound sterling',
    currency_code: 'GBP',
    currency_symbol: '£',
    tax: 20,
    created_at: '',
    updated_at: '',
  },
  ...overrides,
})

/** The store of a signed-in British owner for whom a time is held. Appointment 12 is the one in progress. */
export const createBookingStore = async () => {
  await userToken.set('token')
  const store = configureStore({
    reducer: {
      ...userReducer,
      ...animalsApiReducers,
      ...useCountryReducers,
      ...triageReducers,
      ...bookingReducers,
    },
    middleware: getDefault =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat([
        ...new Set([...userMiddleware, ...animalsApiMiddleware, ...bookingMiddlewares]),
      ]),
  })
  store.dispatch(setCountry(COUNTRY_DETAILS.UK))
  store.dispatch(setAnimal(createMockAnimal({ id: 7, name: 'Bella' })))
  store.dispatch(setService({ ...INITIAL_STATE.service, id: 1 }))
  store.dispatch(setAppointment({ id: 12, freeConfirmationStatus: 'confirmed' }))
  store.dispatch(setSlot(aSlot()))
  return store
}
