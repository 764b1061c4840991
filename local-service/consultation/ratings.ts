/*
 * Tells an owner's app whether to ask for a rating after a consultation, and stores what the owner
 * answers. Both routes look the appointment up for the signed-in owner. The answer is merged into
 * one rating per appointment, and a stored `rate` is what stops the asking.
 */
import { Hono } from 'hono'
import { showAnimalType } from '../animals/animal-types'
import { animals } from '../animals/records'
import { findAppointmentOf } from '../appointments/appointments'
import { oneOf, pathNumber, readBody, readFields, text, type Reader } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { findService } from '../services/records'
import { showService } from '../services/show-service'
import { addToRating, isRatingDue } from './records'

/** From the reason to 1 where it holds, or to 0 where the owner took it back. */
const reasons: Reader<Record<string, number>> = value => {
  // Spreading null gives no entries, so null is read as an empty record.
  const entries = Object.entries(typeof value === 'object' ? { ...value } : {})
  // Strict comparison: `{ kind: 1, late: 0 }` passes, while a 2 or a `true` makes the whole value
  // undefined.
  return entries.every(([, holds]) => holds === 1 || holds === 0)
    ? (Object.fromEntries(entries) as Record<string, number>)
    : undefined
}

/**
 * `signedIn` runs before the handlers, which take the owner from the context.
 */
export const ratingRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/:id/show-post-consultation', context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    const animal = animals.find(({ id }) => id === appointment.animalId)
    const service = findService(appointment.serviceId)
    const language = requestLanguage(context)
    // An animal that isn't found drops out of the JSON, as undefined does, whereas a missing
    // insurance is sent as null.
    return context.json({
      data: {
        shouldShowRatingModal: isRatingDue(appointment),
        animal: animal && { animalType: showAnimalType(animal.type, language) },
        insurance: animal?.insuranceCompany ? { name: animal.insuranceCompany.name } : null,
        service: service && showService(service, language),
      },
    })
  })
  .put('/:id/rating', async context => {
    const appointment = findAppointmentOf(context.get('owner'), pathNumber(context, 'id'))
    const readers = { rate: oneOf([1, 2, 3, 4, 5]), ratingReasons: reasons, comment: text(100_000) }
    addToRating(appointment, readFields(await readBody(context), readers))
    return context.json({ data: null })
  })
