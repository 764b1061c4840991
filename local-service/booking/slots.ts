/*
 * Answers when a vet is free: the next time for anybody who asks, and a full list for a signed-in
 * owner. The list takes what freeTimesFor offers this owner, narrows it to the wanted window and
 * vet, and adds the service to each time. The route for the next time has to stay above the
 * sign-in step, because Hono runs handlers in the order in which they are added.
 */
import { Hono } from 'hono'
import { showVet } from '../appointments/show-appointment'
import { countryIds } from '../countries'
import { readFields, text, wholeNumber } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { findService } from '../services/records'
import { showService } from '../services/show-service'
import { vetName, vets } from '../vets'
import { freeTimesFor, minutesOfTime, timesAhead } from './free-times'

/**
 * The closing Z is required, so a time with an offset such as +02:00 is refused.
 */
const moment = text(30, /^\d{4}-\d\d-\d\dT[\d:.]+Z$/)

/** Asked before anybody has signed in, so the welcome screen can name the time. */
const nextTimeRoutes = new Hono().get('/', context => {
  const readers = { countryId: wholeNumber(), serviceId: wholeNumber(), veterinarianId: wholeNumber() }
  const { countryId, veterinarianId } = readFields(context.req.query(), readers)
  // Leaving the country out does not narrow the search. An unlisted country matches no time, and
  // the answer is null.
  const isServed = countryId === undefined || countryIds.includes(countryId)
  // The first match wins, so this relies on timesAhead putting the earliest time first.
  const next = timesAhead().find(({ vet }) => isServed && (!veterinarianId || vet.id === veterinarianId))
  return context.json({
    next: next ? { dateTime: next.startsAt.toISOString(), veterinary: { display_name: vetName(next.vet) } } : null,
  })
})

export const slotRoutes = new Hono<SignedIn>()
  .route('/next', nextTimeRoutes)
  .use(signedIn)
  .get('/', async context => {
    const readers = {
      fromDateTime: moment,
      toDateTime: moment,
      countryId: wholeNumber(),
      serviceId: wholeNumber(),
      animalTypeId: wholeNumber(),
      vetId: wholeNumber(),
    }
    // The literal names tell the type checker which values are present after reading, and the
    // spread below turns the readonly list into an ordinary array.
    const required = ['fromDateTime', 'toDateTime', 'countryId', 'serviceId', 'animalTypeId'] as const
    const { vetId, ...wanted } = readFields(context.req.query(), readers, [...required])
    const found = findService(wanted.serviceId)
    if (!found) throw notFound('service')
    // Without this, a wrong id would look like a vet who has no free times.
    if (vetId && !vets.some(({ id }) => id === vetId)) throw notFound('vet')

    const [from, to] = [new Date(wanted.fromDateTime), new Date(wanted.toDateTime)]
    // Both ends of the window belong to it: a time that starts exactly at toDateTime is listed.
    const times = (await freeTimesFor(context.get('owner'), context)).filter(
      ({ startsAt, vet }) => startsAt >= from && startsAt <= to && (!vetId || vet.id === vetId),
    )
    // Worked out once, as all times in the answer carry the same service.
    const { id, name, key, proactive_title } = showService(found, requestLanguage(context))
    return context.json({
      data: times.map(time => ({
        id: String(time.id),
        dateTime: time.startsAt.toISOString(),
        veterinarian: showVet(time.vet, context),
        duration: minutesOfTime,
        service: { id, name, key, proactive_title, price: found.price },
        slotSpecification: { id: found.id, duration: minutesOfTime },
        timeZoneAbbreviation: 'UTC',
      })),
    })
  })
