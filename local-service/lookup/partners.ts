/*
 * Serves what owners do with insurers: list them, look for policies, link a pet or take the link
 * away, fetch insured pets and ask what is covered. Insurers come from a fixed list, while the
 * link itself is two fields on the pet, insuranceCompany and policyNumber. An insurer that asks
 * for details needs a lookup first, whose policies can then be bound by their id or added by their
 * number. Routes that link a pet run their checks before they write, so a refusal leaves the pet
 * as it was.
 */
import { Hono, type Context } from 'hono'
import { findAnimalOf, findOwnAnimal } from '../animals/animals'
import { pathNumber, readBody, readFields, text, wholeNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { pictureUrl } from '../picture-url'
import { notFound, Refusal } from '../refusal'
import { showCoverage } from './coverage'
import { companyOf, lookUp } from './found-policies'
import { linkAnswerFor } from './insurer-section'
import { insurers, type Insurer } from './insurers'
import { findPolicy, wasFound } from './policies'
import { syncPets, syncProfile } from './sync'
import { validate } from './validation'

const findInsurer = (partnerId: number) => {
  const insurer = insurers.find(({ id }) => id === partnerId)
  if (!insurer) throw notFound('insurer')
  return insurer
}

/**
 * Turns an insurer into the shape that the application reads. For 304 the validationAttributes are
 * email and mobilePhone, both true; for 302 the pattern goes out as its source text, without the
 * slashes. An insurer without asksFor counts as having no active integration.
 */
const showInsurer = (insurer: Insurer, context: Context) => {
  const { id, name, logo, asksFor = [], policyNumber, isHidden } = insurer
  return {
    id,
    insurance: { id, partner_id: id, name, logoUrl: pictureUrl(context, logo) },
    discounts: [],
    hasActiveIntegration: asksFor.length > 0,
    validationAttributes: Object.fromEntries(asksFor.map(field => [field, true])),
    policyNumberRequired: !!policyNumber,
    policyNumberRegex: policyNumber?.source,
    displayInQuilmar: !isHidden,
  }
}

/**
 * Throws the refusal that the clinic chose for linking, and returns quietly for "linked". Callers
 * must await it before they change the pet, or the refusal would come too late.
 */
const refuseWhenAsked = async (context: Context) => {
  const answer = await linkAnswerFor(context)
  if (answer === 'refused') throw new Refusal(422, 'POLICY_REFUSED', 'The insurer does not know this policy.')
  if (answer === 'name-taken')
    throw new Refusal(409, 'ANIMAL_WITH_THIS_NAME_ALREADY_EXISTS', 'You already have a pet with this name.')
}

export const partnerRoutes = new Hono<SignedIn>()
  .use(signedIn)
  /** Without a number the pet loses the one that it has. */
  .put('/policy-number', async context => {
    const readers = { animalId: wholeNumber(), policyNumber: text(100) }
    const { animalId, policyNumber } = readFields(await readBody(context), readers, ['animalId'])
    // An empty number is stored as null as well, so a pet without a number looks the same either
    // way.
    findOwnAnimal(context.get('owner'), animalId).policyNumber = policyNumber || null
    return context.json({ data: null })
  })
  /** A pet that isn't insured stays so. */
  .post('/remove-insurance', async context => {
    const readers = { animalId: wholeNumber(), partnerId: wholeNumber() }
    const { animalId } = readFields(await readBody(context), readers, ['animalId'])
    // Both fields go together, so no number is left behind without its insurer. Doing it twice
    // gives the same result.
    Object.assign(findOwnAnimal(context.get('owner'), animalId), { insuranceCompany: null, policyNumber: null })
    return context.json({ data: null })
  })
  .get('/', context => context.json({ partners: insurers.map(insurer => showInsurer(insurer, context)) }))
  .post('/add-insurance', async context => {
    const readers = { animalId: wholeNumber(), partnerId: wholeNumber(), policyNumber: text(100) }
    const { animalId, partnerId, policyNumber } = readFields(await readBody(context), readers, [
      'animalId',
      'partnerId',
    ])
    const insurer = findInsurer(partnerId)
    const owner = context.get('owner')
    const animal = findOwnAnimal(owner, animalId)
    // Such an insurer accepts just a number that its lookup found for this owner. For 303 a
    // request without an earlier lookup ends here.
    if (insurer.asksFor && !wasFound(owner, partnerId, policyNumber))
      throw new Refusal(422, 'LOOKUP_REQUIRED', 'This insurer looks for the policy itself.')
    // A missing number is tested as an empty text, so an insurer with a pattern, such as 302,
    // refuses it as well.
    if (insurer.policyNumber && !insurer.policyNumber.test(policyNumber ?? ''))
      throw new Refusal(422, 'POLICY_NUMBER_INVALID', 'This is not a number of our policies.')
    await refuseWhenAsked(context)
    // For an insurer that needs no number, such as 301, a missing one is stored as null.
    Object.assign(animal, { insuranceCompany: companyOf(insurer), policyNumber: policyNumber ?? null })
    return context.json({ data: null })
  })
  .post('/policy/:id/bind', async context => {
    const { animalId } = readFields(await readBody(context), { animalId: wholeNumber() }, ['animalId'])
    const owner = context.get('owner')
    // Insurer and number are taken from the policy that was found, so the request can't name
    // others.
    const { insuranceCompany, policyNumber } = findPolicy(owner, pathNumber(context, 'id'))
    const animal = findOwnAnimal(owner, animalId)
    await refuseWhenAsked(context)
    Object.assign(animal, { insuranceCompany, policyNumber })
    return context.json({ data: null })
  })
  .post('/:id/lookup', async context => {
    const insurer = findInsurer(pathNumber(context, 'id'))
    // Who identifies with BankID, or is known by the number already, sends none.
    const asked = (insurer.asksFor ?? []).filter(field => field !== 'ssn')
    // The result isn't used: the call is there to refuse a missing or blank detail. For 304 it
    // demands email and mobilePhone; for 306 the list is empty once "ssn" is left out, so an empty
    // body will do.
    readFields(await readBody(context), Object.fromEntries(asked.map(field => [field, text(255, /\S/)])), asked)
    return context.json(await lookUp(insurer, context))
  })
  .post('/:id/sync', async context => {
    // An unknown insurer gets its 404 before pets are fetched. The profile follows once the pets
    // are there; a re-sync leaves the profile out.
    await syncPets(findInsurer(pathNumber(context, 'id')), context)
    syncProfile(context.get('owner'))
    return context.json({ data: null })
  })
  .post('/:id/re-sync', async context => {
    await syncPets(findInsurer(pathNumber(context, 'id')), context)
    return context.json({ data: null })
  })
  .get('/:id/coverage/:animalId', context => {
    const owner = context.get('owner')
    const animal = findAnimalOf(owner, pathNumber(context, 'animalId'))
    // The insurer in the path must be the pet's own. A pet without one gives undefined here, which
    // equals no number, and gets the 404 too.
    if (animal.insuranceCompany?.id !== pathNumber(context, 'id')) throw notFound('policy')
    return context.json(showCoverage(animal, owner.user.countryId, context))
  })
  .get('/:id/policy/validation', context => {
    const { user } = context.get('owner')
    // An insurer that shares no data of the holder gets an empty object as its answer, not an
    // error; an unknown one is still a 404.
    if (!findInsurer(pathNumber(context, 'id')).knowsHolder) return context.json({})
    return context.json({
      first_name: user.firstName,
      last_name: user.lastName,
      email: user.email,
      phone_number: user.phone,
      dob: '1988-04-12',
    })
  })
  .post('/validate', async context => {
    // The name has an underscore here, unlike the animalId of the other routes.
    const { animal_id } = readFields(await readBody(context), { animal_id: wholeNumber() }, ['animal_id'])
    return context.json(await validate(findAnimalOf(context.get('owner'), animal_id), context))
  })
