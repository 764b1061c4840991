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
  type Animal,
} from '~/packages/service-access'
import { createMockAnimal, mockUser, type Answers } from '~/packages/service-access/fixtures'
import type { LowestPrice, Service } from './service'
import { INITIAL_STATE, setAnimal, triageReducers } from './triage-slice'

/** A small valid service; a test writes down only what matters to it. */
export const aService = (overrides: Partial<Service> = {}): Service => ({
  ...INITIAL_STATE.service,
  id: 1,
  name: 'Veterinarian',
  proactive_title: 'Talk to a vet',
  description: 'Day and night.',
  order: 1,
  ...overrides,
})

export const aPrice = (overrides: Partial<LowestPrice> = {}): LowestPrice => ({
  amount: 24,
  grossPrice: 24,
  netPrice: 20,
  discountAmount: 0,
  priceType: 'normal',
  tax: 4,
  taxRate: 0.2,
  taxes: [],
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

export const bella = createMockAnimal({ id: 7, name: 'Bella' })
export const tom = createMockAnimal({ id: 8, name: 'Tom', animalType: { id: 2, key: 'cat', name: 'Cat' } })

/** The service knows an owner with a dog and a cat, and a vet for both. */
export const knownPets: Answers = {
  'GET /api/v2/user': { data: mockUser.USER },
  'GET /api/v2/animals': { data: [bella, tom] },
  'GET /api/v2/animals/7': { data: bella },
  'GET /api/v2/animals/8': { data: tom },
  'GET /api/v2/service': { data: [aService()] },
  'GET /api/v2/service/1': { data: aService() },
  'GET /api/v2/payments/price/lowest': aPrice(),
}

/** The store of a signed-in British owner who is about to book for this pet. */
export const createServicesStore = async (pet?: Animal) => {
  await userToken.set('token')
  const store = configureStore({
    reducer: { ...userReducer, ...animalsApiReducers, ...useCountryReducers, ...triageReducers },
    middleware: getDefault =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat([
        ...new Set([...userMiddleware, ...animalsApiMiddleware]),
      ]),
  })
  store.dispatch(setCountry(COUNTRY_DETAILS.UK))
  if (pet) store.dispatch(setAnimal(pet))
  return store
}
