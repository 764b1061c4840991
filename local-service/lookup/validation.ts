/*
 * Turns the insurer's answer into the outcome of a validation: approval, a refusal with its
 * reason, or policies to choose from. The answer alone picks the branch, and the pet only supplies
 * the company and the offer. An unreachable insurer is thrown as a 503, not returned.
 */
import type { Context } from 'hono'
import type { Animal } from '../animals/records'
import type { SignedIn } from '../owners'
import { Refusal } from '../refusal'
import { insurerAnswerFor } from './insurer-section'
import { offerPolicies, oldSam } from './policies'

/** Whether the insurer would pay for a consultation of this pet. */
export const validate = async (animal: Animal, context: Context<SignedIn>) => {
  const { insuranceCompany } = animal
  const partnerId = insuranceCompany?.id
  // Kept as a function because offerPolicies stores new policies on each call, so only the
  // branches that show them may run it.
  const policies = () => insuranceCompany && offerPolicies(context.get('owner'), insuranceCompany, [animal, oldSam])
  switch (await insurerAnswerFor(context)) {
    case 'approved':
      return { approved: true }
    case 'no-policy':
      return { approved: false, message: 'No valid policy found during validation' }
    case 'refused':
      return { approved: false, message: 'The policy is blocked' }
    case 'policies':
      return { approved: false, partnerId, policies: policies() }
    case 'no-policies':
      return { approved: false, partnerId, policies: [] }
    case 'unnamed':
      return { approved: false, policies: policies() }
    case 'unreachable':
      throw new Refusal(503, 'PARTNER_UNREACHABLE', 'The insurer does not answer.')
  }
}
