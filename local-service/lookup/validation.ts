import type { Context } from 'hono'
import type { Animal } from '../animals/records'
import { Refusal } from '../refusal'
import { insurerAnswerFor } from './insurer-section'

/** What the insurer has on file: the pet itself, and one that died. */
const policiesOf = ({ id, name, type, race, birthdate, policyNumber }: Animal) =>
  [name, 'Old Sam'].map((insuredName, index) => ({
    id: id * 10 + index,
    uid: `${id}-${index}`,
    name: insuredName,
    type,
    breed: race ?? '',
    birthDate: `${birthdate ?? '2012-03-08'}T00:00:00Z`,
    gender: index ? 'm' : '',
    neutered: index ? true : null,
    policyNumber: index ? 'HP-100 203' : (policyNumber ?? 'HP-204 881'),
  }))

/** Whether the insurer would pay for a consultation of this pet. */
export const validate = async (animal: Animal, context: Context) => {
  const partnerId = animal.insuranceCompany?.id
  switch (await insurerAnswerFor(context)) {
    case 'approved':
      return { approved: true }
    case 'no-policy':
      return { approved: false, message: 'No valid policy found during validation' }
    case 'refused':
      return { approved: false, message: 'The policy is blocked' }
    case 'policies':
      return { approved: false, partnerId, policies: policiesOf(animal) }
    case 'no-policies':
      return { approved: false, partnerId, policies: [] }
    case 'unnamed':
      return { approved: false, policies: policiesOf(animal) }
    case 'unreachable':
      throw new Refusal(503, 'PARTNER_UNREACHABLE', 'The insurer does not answer.')
  }
}
