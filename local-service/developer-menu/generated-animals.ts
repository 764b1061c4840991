/*
 * Adds an animal from what a developer typed and makes up what was left open. Emptied fields are
 * dropped before the rest are checked, so they count as not sent. The owner is settled before the
 * name, because both the check for a taken name and the invented name look at that owner's
 * animals.
 */
import { randomInt } from 'node:crypto'
import { Hono } from 'hono'
import { animalTypes } from '../animals/animal-types'
import { addAnimal, animalFields, ownAnimalsOf, refuseTakenName } from '../animals/animals'
import { showAnimal } from '../animals/show-animal'
import { readBody, readFields, text, wholeNumber } from '../fields'
import { owners, signedIn, type Owner, type SignedIn } from '../owners'
import { notFound } from '../refusal'
import { anyOf } from './any-of'
import { insuredBy } from './insured-by'
import { withoutEmpty } from './typed'

const typedFields = {
  user_id: wholeNumber(1),
  name: animalFields.name,
  type_id: wholeNumber(1, animalTypes.length),
  birthdate: animalFields.birthdate,
  animal_uuid: text(36, /^[\da-f-]{36}$/i),
  partner_id: wholeNumber(1),
}

const names = ['Bruno', 'Coco', 'Luna', 'Milo', 'Nala', 'Olive', 'Rocky', 'Simba', 'Tilly', 'Willow'] as const

const freeName = (owner: Owner) => {
  const name = anyOf(names)
  // Numbered namesakes count too: with "Luna" and "Luna 2" present, the next one is "Luna 3".
  const namesakes = ownAnimalsOf(owner).filter(animal => animal.name.startsWith(name)).length
  return namesakes ? `${name} ${namesakes + 1}` : name
}

/**
 * The upper bound is exclusive, so the age is 100 to 4999 days. The slice keeps the UTC date
 * alone, as in "2020-05-17".
 */
const anyBirthdate = () => new Date(Date.now() - randomInt(100, 5000) * 24 * 60 * 60 * 1000).toISOString().slice(0, 10)

/** For the one who asks, or for any other user. */
export const generatedAnimalRoutes = new Hono<SignedIn>().use(signedIn).post('/', async context => {
  const { animal } = readFields(await readBody(context), { animal: withoutEmpty }, ['animal'])
  const typed = readFields(animal, typedFields)
  const owner = typed.user_id ? owners.find(({ user }) => user.id === typed.user_id) : context.get('owner')
  // A typed user_id that matches nobody ends here; it does not fall back to the one who asks.
  if (!owner) throw notFound('user')
  if (typed.name) refuseTakenName(owner, typed.name)
  const type = animalTypes.find(({ id }) => id === typed.type_id)?.key ?? anyOf(['dog', 'cat'])
  // The arguments are evaluated first, so an unknown partner_id throws in insuredBy before an
  // animal is added.
  const added = addAnimal(owner, {
    name: typed.name ?? freeName(owner),
    type,
    birthdate: typed.birthdate ?? anyBirthdate(),
    ...(typed.animal_uuid && { uuid: typed.animal_uuid }),
    ...(typed.partner_id && insuredBy(typed.partner_id)),
  })
  return context.json({ data: showAnimal(added, context) })
})
