import type { AnimalTypeKey } from './animals/animal-types'

/** All that the service knows, in memory: ending the program forgets it. */

export interface User {
  id: number
  uuid: string
  countryId: number
  usStateId: string
  firstName: string
  lastName: string
  displayName: string
  email: string
  emailVerified: boolean
  /** In E.164 form: "+447400123456". */
  phone: string
  phoneVerified: boolean
  address: string
  addressLineTwo: string
  city: string
  postalCode: string
  timezone: string
}

export interface Owner {
  user: User
  password?: string
  /** Sweden's personal number, by which BankID knows the owner. */
  personalNumber?: string
  /** What the owner chose on any device; empty until then. */
  language: string
  biometricKey?: string
  /** Where push messages reach the owner. */
  pushTokens: { token: string; tokenType: 'push' | 'voip' }[]
}

export interface Verification {
  reference: string
  owner: Owner
  kind: 'phoneNumber' | 'email'
  /** The number or address that is to be proven. */
  to: string
  changesAccount: boolean
  code: string
  isVerified: boolean
  wrongCodes: number
}

export interface Breed {
  name: string
  slug: string
}

export interface Animal {
  id: number
  uuid: string
  ownerId: number
  /** The users that the owner shares the pet with. */
  sharedWith: number[]
  name: string
  type: AnimalTypeKey
  race: string | null
  breeds: Breed[]
  color: string | null
  birthdate: string | null
  height: string | null
  weightInGrams: number | null
  gender: string
  insuranceCompany: { id: number; name: string; hasActiveIntegration?: boolean } | null
  policyNumber: string | null
  familyVet: string | null
  picture?: string
  /** Its appointments still name it. */
  isDeleted: boolean
}

export interface Vet {
  id: number
  firstName: string
  lastName: string
  picture: string
}

export interface Journal {
  id: number
  anamnesis: string
  currentStatus: string
  diagnosis: string
  /** HTML. */
  treatment: string
  recommendation: string
  prescription: string
  signedAt: string
  vet: Vet
  isUnread: boolean
}

/** `pending` until the owner has booked a time or joined the queue: until then it is in no list. */
export type AppointmentStatus = 'pending' | 'booked' | 'queued' | 'cancelled' | 'ended'

export interface QueueStatus {
  /** Requests for a prescription are answered within days, calls within minutes. */
  unit: 'minutes' | 'business_days'
  estimatedWaitingTime: number
  estimatedWaitingTimeRange: { min: number; max: number } | null
  placementInQueue: number
  slotDuration: number
}

export interface Appointment {
  id: number
  customerId: number
  animalId: number
  serviceId: number
  caseId?: number
  status: AppointmentStatus
  description: string
  /** The booked time; a queued appointment has none. */
  booking: { id: number; dateTime: string; vet: Vet } | null
  queueStatus: QueueStatus | null
  durationMinutes: number
  endedAt: string | null
  events: string[]
  journal: Journal | null
  areaOfConcern?: string
}

export const owners: Owner[] = []
export const verifications: Verification[] = []
export const animals: Animal[] = []
export const appointments: Appointment[] = []

let lastId = 0

export const nextId = () => ++lastId

/** A booked time that is still to come. */
export const isAhead = ({ booking, status }: Appointment) =>
  status === 'booked' && booking !== null && new Date(booking.dateTime) > new Date()
