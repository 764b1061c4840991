import { findAnimalOf } from '../animals/animals'
import { memberReductions } from '../identity/memberships'
import type { Owner } from '../owners'
import { notFound } from '../refusal'
import { priceOf } from './prices'
import { findService } from './records'

interface Wanted {
  serviceId: number
  animalId: number
  /** The owner's own market, unless another is asked about. */
  countryId?: number
}

/** What the owner has to pay for a consultation, be it booked or only asked about. */
export const costOf = (
  owner: Owner,
  { serviceId, animalId, countryId = owner.user.countryId }: Wanted,
  promoCode?: string,
) => {
  const service = findService(serviceId)
  if (!service) throw notFound('service')
  const animal = findAnimalOf(owner, animalId)
  return priceOf({ service, animal, countryId, asMember: memberReductions(owner, serviceId), promoCode })
}
