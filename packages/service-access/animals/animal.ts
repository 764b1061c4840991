import type { AnimalTypeKey, Appointment } from '~/packages/constants'

export interface AnimalType {
  id: number
  name: string
  key: AnimalTypeKey
}

export interface AnimalBreed {
  name: string
  slug: string
}

export interface PetParent {
  id: number
  name: string
}

/** One pet, as the service keeps it. */
export interface Animal {
  id: number
  name: string
  animalType: AnimalType
  race: string | null
  breeds: AnimalBreed[]
  color: string | null
  /** "YYYY-MM-DD". */
  birthdate: string | null
  /** Centimetres; asked for horses only. */
  height: string | null
  weightInGrams: number | null
  gender: { value: string; name: string }
  insurance: { policyNumber: string | null; uuid: string }
  insuranceCompany: { id: number; name: string } | null
  partner: { hasActiveIntegration: boolean } | null
  familyVet: string | null
  photo?: string
  appointments: Appointment[]
  upcomingAppointments: Appointment[]
  isAuthenticatedUserAnimalOwner: boolean
}
