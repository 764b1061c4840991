import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { countries } from '../countries'
import { editions, runningEdition } from '../editions'
import { pathNumber } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import type { Animal, Owner } from '../records'
import { notFound, Refusal } from '../refusal'
import { showAnimalType } from './animal-types'
import { findOwnAnimal } from './animals'

/** Each works once. */
const invitations = new Map<string, { owner: Owner; animal: Animal }>()

/** As invitation links have it. */
const countryCode = ({ user }: Owner) => {
  const code = countries.find(({ id }) => id === user.countryId)?.localization ?? 'uk'
  return { en: 'us', sv: 'se' }[code] ?? code
}

const findInvitation = (code: string) => {
  const invitation = invitations.get(code)
  if (!invitation || invitation.animal.isDeleted) throw notFound('invitation')
  return invitation
}

export const sharedAnimalRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/shared/invite/:code', context => {
    const { owner, animal } = findInvitation(context.req.param('code'))
    const { firstName, lastName } = owner.user
    const animalType = showAnimalType(animal.type, requestLanguage(context))
    return context.json({ data: { user: { firstName, lastName }, animal: { name: animal.name, animalType } } })
  })
  .post('/shared/invite/:code/accept', context => {
    const { animal } = findInvitation(context.req.param('code'))
    const { id } = context.get('owner').user
    if (animal.ownerId === id) throw new Refusal(409, 'OWN_INVITATION', `${animal.name} is already yours.`)
    if (!animal.sharedWith.includes(id)) animal.sharedWith.push(id)
    invitations.delete(context.req.param('code'))
    return context.json({ data: null })
  })
  .get('/:id/shared/invite', context => {
    const owner = context.get('owner')
    const uuid = randomUUID()
    invitations.set(uuid, { owner, animal: findOwnAnimal(owner, pathNumber(context, 'id')) })
    const { INVITE_PET_PARENT_DOMAIN } =
      editions.find(({ APP_ID }) => APP_ID === context.req.header('funnel')) ?? runningEdition
    return context.json({
      data: { uuid, link: `${INVITE_PET_PARENT_DOMAIN}/${countryCode(owner)}/invitecode/${uuid}` },
    })
  })
