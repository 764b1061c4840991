/*
 * Shapes stored appointments, journals and vets into what the API answers. `showVet` serves both
 * of the others, so a vet looks the same in a booking and in a journal. Texts that depend on
 * language follow the language of the request.
 */
import type { Context } from 'hono'
import { showAnimalType } from '../animals/animal-types'
import { animals } from '../animals/records'
import { requestLanguage } from '../languages'
import { pictureUrl } from '../picture-url'
import { findService } from '../services/records'
import { showService } from '../services/show-service'
import { vetName, type Vet } from '../vets'
import type { Appointment, Journal } from './records'

export const showVet = (vet: Vet, context: Context) => ({
  id: vet.id,
  firstName: vet.firstName,
  lastName: vet.lastName,
  displayName: vetName(vet),
  avatarUrl: pictureUrl(context, vet.picture),
  languages: vet.languages,
})

/**
 * The journal keeps its own `id`, and the appointment's goes out as `appointmentId`. `vet` and
 * `isUnread` are taken out of the spread because they go out in another shape.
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
  license: vet.license,
  comments: [],
})

export const showAppointment = (appointment: Appointment, context: Context) => {
  const language = requestLanguage(context)
  // What is named here is renamed or reshaped below. Everything in `rest` goes out unchanged, so a
  // field added to `Appointment` reaches the response unless it is named here too.
  const { ownerId, animalId, booking, durationMinutes, journal, ...rest } = appointment
  const service = findService(rest.serviceId)
  const animal = animals.find(({ id }) => id === animalId)
  // A missing animal or service stays `undefined`, and JSON leaves such a key out, while a missing
  // booking or journal is sent as `null`.
  return {
    ...rest,
    customerId: ownerId,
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
    service: service && showService(service, language),
    slot: { duration: durationMinutes, fullDuration: durationMinutes },
    journal: journal && { id: journal.id, prescription: journal.prescription },
    /** What the owner's application sends back to confirm a consultation that costs nothing. */
    freeConfirmationStatus: rest.status === 'pending' ? 'confirmed' : null,
    isQueuedAppointment: rest.queueStatus !== null,
    vetOnline: null,
    vetOffline: null,
    images: [],
  }
}
