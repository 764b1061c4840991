import { Hono } from 'hono'
import { animalTypes } from '../animals/animal-types'
import { pathNumber, readFields, wholeNumber } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { costOf } from './cost-of'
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
  const { service, animal, country } = readFields(context.req.query(), readers, ['service', 'animal', 'country'])
  return context.json(costOf(context, { serviceId: service, animalId: animal, countryId: country }))
})
