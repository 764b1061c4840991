import type { Animal } from '../animals/records'
import type { Owner } from '../owners'
import { notFound } from '../refusal'
import { createTable, nextId } from '../tables'

type InsuranceCompany = NonNullable<Animal['insuranceCompany']>
export type InsuredAnimal = Pick<Animal, 'name' | 'type' | 'race' | 'birthdate' | 'gender'> & {
  policyNumber?: string | null
}

interface Policy {
  id: number
  ownerId: number
  insuranceCompany: InsuranceCompany
  policyNumber: string
}

const policies = createTable<Policy>()

/** Insurers keep pets on file that their owners have long lost. */
export const oldSam: InsuredAnimal = {
  name: 'Old Sam',
  type: 'dog',
  race: 'Beagle',
  birthdate: '2012-03-08',
  gender: 'y',
}

/** What an owner can choose from. Only what was offered can be bound to a pet later. */
export const offerPolicies = ({ user }: Owner, insuranceCompany: InsuranceCompany, insured: InsuredAnimal[]) =>
  insured.map(({ name, type, race, birthdate, gender, policyNumber }) => {
    const id = nextId()
    const policy = { id, ownerId: user.id, insuranceCompany, policyNumber: policyNumber ?? `HP-${200_000 + id}` }
    policies.push(policy)
    return {
      id,
      uid: `policy-${id}`,
      name,
      type,
      breed: race ?? '',
      birthDate: birthdate && `${birthdate}T00:00:00Z`,
      gender: { m: 'm', y: 'm', f: 'f', x: 'f' }[gender] ?? '',
      neutered: gender ? ['x', 'y'].includes(gender) : null,
      policyNumber: policy.policyNumber,
    }
  })

export const findPolicy = ({ user }: Owner, policyId: number) => {
  const policy = policies.find(({ id, ownerId }) => id === policyId && ownerId === user.id)
  if (!policy) throw notFound('policy')
  return policy
}

/** What an insurer has found once, it needs not look for again. */
export const wasFound = ({ user }: Owner, insurerId: number, policyNumber = '') =>
  policies.some(
    policy =>
      policy.ownerId === user.id && policy.insuranceCompany.id === insurerId && policy.policyNumber === policyNumber,
  )
