import { showAnimalType } from './animal-types'
import { animals, type Appointment, type Journal } from './records'
import { showService } from './services'
import { vetName } from './vets'

export const showJournal = ({ vet, isUnread, ...journal }: Journal, appointment: Appointment) => ({
  ...journal,
  animalId: appointment.animalId,
  appointmentId: appointment.id,
  createdBy: vet.id,
  status: true,
  event: { unread: isUnread },
  signedBy: vetName(vet),
  user: { ...vet, displayName: vetName(vet) },
  license: null,
  comments: [],
})

export const showAppointment = (appointment: Appointment, language: string) => {
  const { animalId, booking, durationMinutes, journal, ...rest } = appointment
  const animal = animals.find(({ id }) => id === animalId)
  return {
    ...rest,
    bookingId: booking?.id ?? null,
    animal: animal && {
      id: animal.id,
      name: animal.name,
      animalType: showAnimalType(animal.type, language),
      insuranceCompany: animal.insuranceCompany && { name: animal.insuranceCompany.name },
    },
    booking: booking && {
      id: booking.id,
      dateTime: booking.dateTime,
      veterinary: { id: booking.vet.id, displayName: vetName(booking.vet), avatarUrl: booking.vet.avatarUrl },
    },
    service: showService(rest.serviceId, language),
    slot: { duration: durationMinutes, fullDuration: durationMinutes },
    journal: journal && { id: journal.id, prescription: journal.prescription },
    isQueuedAppointment: rest.queueStatus !== null,
    vetOnline: null,
    vetOffline: null,
    images: [],
  }
}
