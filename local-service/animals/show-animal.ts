import type { Context } from 'hono'
import { appointments, isAhead, type Appointment } from '../appointments/records'
import { showAppointment } from '../appointments/show-appointment'
import { listCases } from '../cases/records'
import { requestLanguage } from '../languages'
import { type SignedIn, owners } from '../owners'
import { pictureUrl } from '../picture-url'
import { showAnimalType, showGender } from './animal-types'
import type { Animal } from './records'

const showParent = (userId: number) => ({
  id: userId,
  name: owners.find(({ user }) => user.id === userId)?.user.displayName ?? '',
})

/** The pet as this owner may see it: of its appointments only those that they booked themselves. */
export const showAnimal = (animal: Animal, context: Context<SignedIn>) => {
  const language = requestLanguage(context)
  const viewer = context.get('owner')
  const own = appointments.filter(
    ({ animalId, ownerId, status }) =>
      animalId === animal.id && ownerId === viewer.user.id && status !== 'pending' && status !== 'cancelled',
  )
  const show = (appointment: Appointment) => showAppointment(appointment, context)
  const queued = own.find(({ status }) => status === 'queued')
  const { hasActiveIntegration, ...insuranceCompany } = animal.insuranceCompany ?? {}

  return {
    id: animal.id,
    uuid: animal.uuid,
    name: animal.name,
    animalType: showAnimalType(animal.type, language),
    race: animal.race,
    breeds: animal.breeds,
    color: animal.color,
    birthdate: animal.birthdate,
    height: animal.height,
    weightInGrams: animal.weightInGrams,
    gender: showGender(animal.gender, language),
    insurance: { policyNumber: animal.policyNumber, uuid: animal.uuid },
    insuranceCompany: animal.insuranceCompany && insuranceCompany,
    partner: animal.insuranceCompany && { hasActiveIntegration: hasActiveIntegration ?? false },
    familyVet: animal.familyVet,
    photo: animal.picture && pictureUrl(context, animal.picture),
    cases: listCases(viewer.user.id, animal.id).map(({ id }) => ({ id })),
    appointments: own.map(show),
    upcomingAppointments: own.filter(isAhead).map(show),
    inQueue: queued ? { id: queued.id, queueStatus: queued.queueStatus } : null,
    isAuthenticatedUserAnimalOwner: animal.ownerId === viewer.user.id,
    shared:
      animal.sharedWith.length > 0
        ? {
            data: {
              isShared: true,
              isSharedBy: showParent(animal.ownerId),
              isSharedWith: animal.sharedWith.map(showParent),
            },
          }
        : undefined,
    description: null,
    status: 'active',
    identification: null,
    lookup: false,
    freeBookings: 0,
  }
}
