import type { Context } from 'hono'
import { findAnimalOf } from '../animals/animals'
import { memberReductions } from '../identity/memberships'
import { requestLanguage } from '../languages'
import type { SignedIn } from '../owners'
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
export const costOf = (context: Context<SignedIn>, { serviceId, animalId, countryId }: Wanted, promoCode?: string) => {
  const owner = context.get('owner')
  const language = requestLanguage(context)
  const service = findService(serviceId)
  if (!service) throw notFound('service')
  const animal = findAnimalOf(owner, animalId)
  return priceOf({
    service,
    animal,
    countryId: countryId ?? owner.user.countryId,
    asMember: memberReductions(owner, serviceId, language),
    promoCode,
    language,
  })
}
