import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { countries } from '../countries'
import { editions, runningEdition } from '../editions'
import { pathNumber } from '../fields'
import { requestLanguage } from '../languages'
import { signedIn, type SignedIn, type Owner } from '../owners'
import { notFound, Refusal } from '../refusal'
import { createTable } from '../tables'
import { showAnimalType } from './animal-types'
import { findOwnAnimal } from './animals'
import type { Animal } from './records'

/** Each works once. */
const invitations = createTable<{ ownerId: number; code: string; owner: Owner; animal: Animal }>()

/** As invitation links have it. */
const countryCode = ({ user }: Owner) => {
  const code = countries.find(({ id }) => id === user.countryId)?.localization ?? 'uk'
  return { en: 'us', sv: 'se' }[code] ?? code
}

const findInvitation = (code: string) => {
  const invitation = invitations.find(known => known.code === code)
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
    const invitation = findInvitation(context.req.param('code'))
    const { animal } = invitation
    const { id } = context.get('owner').user
    if (animal.ownerId === id) throw new Refusal(409, 'OWN_INVITATION', `${animal.name} is already yours.`)
    if (!animal.sharedWith.includes(id)) animal.sharedWith.push(id)
    invitations.splice(invitations.indexOf(invitation), 1)
    return context.json({ data: null })
  })
  .get('/:id/shared/invite', context => {
    const owner = context.get('owner')
    const uuid = randomUUID()
    const animal = findOwnAnimal(owner, pathNumber(context, 'id'))
    invitations.push({ ownerId: owner.user.id, code: uuid, owner, animal })
    const { INVITE_PET_PARENT_DOMAIN } =
      editions.find(({ APP_ID }) => APP_ID === context.req.header('funnel')) ?? runningEdition
    return context.json({
      data: { uuid, link: `${INVITE_PET_PARENT_DOMAIN}/${countryCode(owner)}/invitecode/${uuid}` },
    })
  })
