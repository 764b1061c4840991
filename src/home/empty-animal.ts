import type { Animal } from '~/packages/service-access'

/** Stands for the selected pet while there is none. */
export const EMPTY_ANIMAL = {
  id: 0,
  name: '',
  animalType: { id: 0, name: '', key: 'dog' },
  race: '',
  color: null,
  breeds: [],
  birthdate: '',
  height: null,
  weightInGrams: null,
  description: '',
  status: null,
  uuid: '',
  identification: null,
  lookup: false,
  gender: { value: '', name: '' },
  insurance: { policyNumber: null, uuid: '' },
  partner: null,
  insuranceCompany: null,
  familyVet: null,
  appointments: [],
  freeBookings: 0,
  isIncomplete: false,
  isAuthenticatedUserAnimalOwner: true,
  upcomingAppointments: [],
} satisfies Animal & Record<string, unknown> as Animal
