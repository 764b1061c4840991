/*
 * Shapes stored appointments and journals into the answers that the application gets. Both
 * functions take out the fields that need another form and spread the rest unchanged, so a field
 * newly added to a record goes out as well unless it is taken out here. Vets are shown the same
 * way in both.
 */
import type { Context } from 'hono'
import { showAnimalType } from '../animals/animal-types'
import { requestLanguage } from '../languages'
import { pictureUrl } from '../picture-url'
import { animals, type Appointment, type Journal, type Vet } from '../records'
import { showService } from '../services/services'
import { vetName } from '../vets'

const showVet = (vet: Vet, context: Context) => ({
  id: vet.id,
  firstName: vet.firstName,
  lastName: vet.lastName,
  displayName: vetName(vet),
  avatarUrl: pictureUrl(context, vet.picture),
})

/**
 * The vet and the unread mark leave the top level: the vet returns as an id, a name and a user,
 * and the mark moves into the event.
 */
export const showJournal = ({ vet, isUnread, ...journal }: Journal, appointment: Appointment, context: Context) => ({
  ...journal,
  animalId: appointment.animalId,
  appointmentId: appointment.id,
  createdBy: vet.id,
  status: true,
  event: { unread: isUnread },
  signedBy: vetName(vet),
  user: showVet(vet, context),
  license: null,
  comments: [],
})

export const showAppointment = (appointment: Appointment, context: Context) => {
  const language = requestLanguage(context)
  // The journal is taken out because only its id and prescription go out with an appointment;
  // showJournal gives the full one.
  const { animalId, booking, durationMinutes, journal, ...rest } = appointment
  // If no animal is found, the value is undefined and the key is missing from the JSON.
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
      veterinary: showVet(booking.vet, context),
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
