/*
 * Prepares a follow-up to an earlier case. The latest appointment of the case gives the service
 * and the pet, and the free times give two suggestions: one with another vet and one with the vet
 * already known.
 */
import { Hono } from 'hono'
import { findAnimalOf } from '../animals/animals'
import { showAnimal } from '../animals/show-animal'
import { showVet } from '../appointments/show-appointment'
import { listCases } from '../cases/records'
import { pathNumber } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { costOf } from '../services/cost-of'
import { findService } from '../services/records'
import { showService } from '../services/show-service'
import { freeTimesFor, type VetTime } from './free-times'

/** Below /api/v2/animal-cases: the same service for the same pet once more, and who is free when. */
export const followUpRoutes = new Hono<SignedIn>().use(signedIn).get('/:id/prepare-follow-up', async context => {
  const owner = context.get('owner')
  const caseId = pathNumber(context, 'id')
  // A case that isn't among the owner's gives an empty list, hence no service, and ends as not
  // found below.
  const earlier = listCases(owner.user.id).find(({ id }) => id === caseId)?.appointments ?? []
  const latest = earlier.at(-1)
  const service = latest && findService(latest.serviceId)
  if (!service) throw notFound('case')

  const free = await freeTimesFor(owner, context)
  // The last appointment with a booking counts, since a queued one names no vet.
  const knownVetId = earlier.findLast(({ booking }) => booking)?.booking?.vet.id
  const show = (time?: VetTime) => {
    if (!time) return null
    const { displayName, ...vet } = showVet(time.vet, context)
    return {
      dateTime: time.startsAt.toISOString(),
      price: costOf(context, latest),
      veterinary: { ...vet, display_name: displayName },
    }
  }
  // If vet 2 is known and the free times belong to vets 2, 3 and 2, the first suggestion is vet
  // 3's and the second is the earliest of vet 2. If only vet 2 is free, both are the same time.
  return context.json({
    data: {
      service: showService(service, requestLanguage(context)),
      animal: showAnimal(findAnimalOf(owner, latest.animalId), context),
      nextAvailableSlot: show(free.find(({ vet }) => vet.id !== knownVetId) ?? free[0]),
      nextAvailableSlotForVet: show(free.find(({ vet }) => vet.id === knownVetId)),
    },
  })
})
