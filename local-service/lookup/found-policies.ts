import type { Context } from 'hono'
import { ownAnimalsOf } from '../animals/animals'
import type { SignedIn } from '../owners'
import { notFound, Refusal } from '../refusal'
import type { Insurer } from './insurers'
import { lookupAnswerFor } from './insurer-section'
import { offerPolicies, oldSam } from './policies'

/** What an insurer knows of a pet that is linked to it. */
export const companyOf = ({ id, name, asksFor }: Insurer) => ({ id, name, hasActiveIntegration: !!asksFor })

/** A lookup doesn't say which pet it is for: the insurer names those that it knows, or links them all. */
export const lookUp = async (insurer: Insurer, context: Context<SignedIn>) => {
  const owner = context.get('owner')
  const pets = ownAnimalsOf(owner)
  const chosen = await lookupAnswerFor(context)
  const found = chosen === 'usual' ? insurer.finds : chosen

  switch (found) {
    case 'one':
      return { animals: offerPolicies(owner, companyOf(insurer), [pets[0] ?? oldSam]) }
    case 'several':
      return { animals: offerPolicies(owner, companyOf(insurer), [...pets, oldSam]) }
    case 'linked':
    case 'linked-empty': {
      const insuranceCompany = companyOf(insurer)
      const policies = offerPolicies(owner, insuranceCompany, pets)
      for (const [index, { policyNumber }] of policies.entries())
        Object.assign(pets[index]!, { insuranceCompany, policyNumber })
      return found === 'linked' ? {} : { animals: [] }
    }
    case 'refused':
      throw new Refusal(422, 'LOOKUP_REFUSED', 'The insurer does not accept these details.')
    default:
      throw notFound('policy')
  }
}
