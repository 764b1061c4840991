import { randomIntFromInterval } from '~/packages/constants'
import type { Animal } from './animal'

const id = randomIntFromInterval(1, 10000)

/** A small valid pet; a test writes down only what matters to it. */
export const createMockAnimal = (overrides: Partial<Animal> = {}): Animal => ({
  id,
  name: 'Biscuit',
  animalType: { id: 1, name: 'Dog', key: 'dog' },
  race: 'Labrador',
  breeds: [{ name: 'Labrador', slug: 'labrador' }],
  color: null,
  birthdate: '2019-01-01',
  height: null,
  weightInGrams: 12_500,
  gender: { value: 'f', name: 'Female' },
  insurance: { policyNumber: null, uuid: 'b1' },
  insuranceCompany: null,
  partner: null,
  familyVet: null,
  appointments: [],
  upcomingAppointments: [],
  inQueue: null,
  isAuthenticatedUserAnimalOwner: true,
  isIncomplete: false,
  ...overrides,
})
