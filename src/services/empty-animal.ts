import type { Appointment } from '~/packages/constants'
import type { AnimalBreed, AnimalType } from '~/packages/service-access'

/** Stands for the pet of a booking until one is chosen. */
export const emptyAnimal = {
  id: 0,
  name: '',
  animalType: { id: 0, key: 'dog', name: 'dog' } as AnimalType,
  race: '',
  breeds: [] as AnimalBreed[],
  color: null as string | null,
  birthdate: '',
  height: '',
  weightInGrams: 0,
  gender: { name: '', value: '' },
  insurance: { policyNumber: '', uuid: '' },
  insuranceCompany: { id: 0, name: '' },
  partner: null as { hasActiveIntegration: boolean } | null,
  familyVet: null as string | null,
  appointments: [] as Appointment[],
  upcomingAppointments: [] as Appointment[],
  inQueue: {
    id: 0,
    queueStatus: {
      unit: 'minutes' as const,
      estimatedWaitingTime: 0,
      estimatedWaitingTimeRange: { max: 0, min: 0 },
      placementInQueue: 0,
    },
  },
  isAuthenticatedUserAnimalOwner: false,
  isIncomplete: false,
  lookup: false,
  description: '',
  status: '',
  uuid: '',
  identification: null,
  freeBookings: 0,
}
