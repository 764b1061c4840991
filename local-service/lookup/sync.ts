import type { Context } from 'hono'
import { addAnimal, ownAnimalsOf } from '../animals/animals'
import type { Owner, SignedIn } from '../owners'
import { notFound } from '../refusal'
import { companyOf } from './found-policies'
import { lookupAnswerFor } from './insurer-section'
import { insuredPets, usuallyInsured } from './insured-pets'
import type { Insurer } from './insurers'

const policyHolder = { firstName: 'Robin', lastName: 'Hale', displayName: 'Robin Hale' }

/** Gives an owner without a name the one in the policy. */
export const syncProfile = ({ user }: Owner) => {
  if (!user.firstName && !user.lastName) Object.assign(user, policyHolder)
}

/** Gives the owner all pets that the insurer has on file. Those that are there already stay as they are. */
export const syncPets = async (insurer: Insurer, context: Context<SignedIn>) => {
  if (['nothing', 'refused'].includes(await lookupAnswerFor(context))) throw notFound('policy')
  const owner = context.get('owner')
  const known = ownAnimalsOf(owner).map(({ name }) => name)
  const onFile = [...usuallyInsured, ...insuredPets.filter(({ ownerId }) => ownerId === owner.user.id)]
  for (const pet of onFile.filter(({ name }) => !known.includes(name))) {
    const added = addAnimal(owner, { ...pet, insuranceCompany: companyOf(insurer) })
    added.policyNumber = `GR-${200_000 + added.id}`
  }
}
