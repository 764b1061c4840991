import { Hono } from 'hono'
import { countryIds } from '../countries'
import { readFields, wholeNumber } from '../fields'
import { vetName, vets } from '../vets'

const quarterOfAnHour = 15 * 60 * 1000

/** A vet is free every quarter of an hour. The owner needs some minutes to sign in and say what is wrong. */
const nextFreeTime = () => new Date((Math.floor(Date.now() / quarterOfAnHour) + 2) * quarterOfAnHour)

/** Asked before anybody has signed in, so the welcome screen can name the time. */
export const slotRoutes = new Hono().get('/next', context => {
  const { countryId } = readFields(context.req.query(), { countryId: wholeNumber() })
  const vet = vets[(countryId ?? 0) % vets.length]
  const isServed = countryId === undefined || countryIds.includes(countryId)
  const next = isServed && vet && { dateTime: nextFreeTime().toISOString(), veterinary: { display_name: vetName(vet) } }
  return context.json({ next: next || null })
})
