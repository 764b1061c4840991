import { createTable } from '../tables'
import type { InsuredAnimal } from './policies'

export const newlyInsured: Omit<InsuredAnimal, 'name'> = {
  type: 'dog',
  race: 'Beagle',
  birthdate: '2024-02-11',
  gender: 'f',
}

/** What the clinic insured, beside the two pets that every owner has insured. */
export const insuredPets = createTable<InsuredAnimal & { ownerId: number }>()

export const usuallyInsured: InsuredAnimal[] = [
  { name: 'Bella', type: 'dog', race: 'Labrador Retriever', birthdate: '2021-04-12', gender: 'x' },
  { name: 'Oscar', type: 'cat', race: 'British Shorthair', birthdate: '2018-07-30', gender: 'y' },
]
