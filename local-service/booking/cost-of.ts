/*
 * Gathers what `priceOf` needs to price an appointment: the service, the pet, the owner's country,
 * any member reductions and the promo code.
 */
import { findAnimalOf } from '../animals/animals'
import type { Appointment } from '../appointments/records'
import type { Owner } from '../owners'
import { notFound } from '../refusal'
import { memberReductions } from '../identity/memberships'
import { priceOf } from '../services/prices'
import { findService } from '../services/records'

/** What the owner has to pay for an appointment. */
export const costOf = (owner: Owner, { serviceId, animalId }: Appointment, promoCode?: string) => {
  const service = findService(serviceId)
  // An appointment holds only the id of its service, so the lookup can come back empty.
  if (!service) throw notFound('service')
  return priceOf({
    service,
    animal: findAnimalOf(owner, animalId),
    countryId: owner.user.countryId,
    asMember: memberReductions(owner, serviceId),
    promoCode,
  })
}
