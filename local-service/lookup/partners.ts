import { Hono } from 'hono'
import { findAnimalOf, findOwnAnimal } from '../animals/animals'
import { readBody, readFields, text, wholeNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { validate } from './validation'

export const partnerRoutes = new Hono<SignedIn>()
  .use(signedIn)
  /** Without a number the pet loses the one that it has. */
  .put('/policy-number', async context => {
    const readers = { animalId: wholeNumber(), policyNumber: text(100) }
    const { animalId, policyNumber } = readFields(await readBody(context), readers, ['animalId'])
    findOwnAnimal(context.get('owner'), animalId).policyNumber = policyNumber || null
    return context.json({ data: null })
  })
  /** A pet that isn't insured stays so. */
  .post('/remove-insurance', async context => {
    const readers = { animalId: wholeNumber(), partnerId: wholeNumber() }
    const { animalId } = readFields(await readBody(context), readers, ['animalId'])
    Object.assign(findOwnAnimal(context.get('owner'), animalId), { insuranceCompany: null, policyNumber: null })
    return context.json({ data: null })
  })
  .post('/validate', async context => {
    const { animal_id } = readFields(await readBody(context), { animal_id: wholeNumber() }, ['animal_id'])
    return context.json(await validate(findAnimalOf(context.get('owner'), animal_id), context))
  })
