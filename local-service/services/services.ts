import { Hono } from 'hono'
import { animalTypes } from '../animals/animal-types'
import { findAnimalOf } from '../animals/animals'
import { pathNumber, readFields, wholeNumber } from '../fields'
import { memberReductions } from '../identity/memberships'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { priceOf } from './prices'
import { findService, servicesFor } from './records'
import { showService } from './show-service'

export const serviceRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/', context => {
    const readers = { countryId: wholeNumber(), animalTypeId: wholeNumber() }
    const { countryId, animalTypeId } = readFields(context.req.query(), readers, ['countryId'])
    const type = animalTypes.find(({ id }) => id === animalTypeId)?.key
    const offered = servicesFor(countryId, type === undefined || type === 'dog' || type === 'cat')
    return context.json({ data: offered.map(service => showService(service, requestLanguage(context))) })
  })
  .get('/:id', context => {
    const service = findService(pathNumber(context, 'id'))
    if (!service) throw notFound('service')
    return context.json({ data: showService(service, requestLanguage(context)) })
  })

export const lowestPriceRoutes = new Hono<SignedIn>().use(signedIn).get('/', context => {
  const readers = { service: wholeNumber(), animal: wholeNumber(), country: wholeNumber() }
  const wanted = readFields(context.req.query(), readers, ['service', 'animal', 'country'])
  const service = findService(wanted.service)
  if (!service) throw notFound('service')
  const owner = context.get('owner')
  const animal = findAnimalOf(owner, wanted.animal)
  const asMember = memberReductions(owner, service.id)
  return context.json(priceOf({ service, animal, countryId: wanted.country, asMember }))
})
