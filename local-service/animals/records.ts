import { whenOwnerLeaves } from '../tables'
import type { AnimalTypeKey } from './animal-types'

export interface Breed {
  name: string
  slug: string
}

export interface Animal {
  id: number
  uuid: string
  ownerId: number
  /** The users that the owner shares the pet with. */
  sharedWith: number[]
  name: string
  type: AnimalTypeKey
  race: string | null
  breeds: Breed[]
  color: string | null
  birthdate: string | null
  height: string | null
  weightInGrams: number | null
  gender: string
  insuranceCompany: { id: number; name: string; hasActiveIntegration?: boolean } | null
  policyNumber: string | null
  familyVet: string | null
  picture?: string
  /** Its appointments still name it. */
  isDeleted: boolean
}

export const animals: Animal[] = []

// Whoever booked for a shared pet still finds it in the appointment.
whenOwnerLeaves(ownerId => {
  for (const animal of animals) {
    if (animal.ownerId === ownerId) animal.isDeleted = true
    animal.sharedWith = animal.sharedWith.filter(userId => userId !== ownerId)
  }
})

/** The demonstration owner's pets are known by their names. */
export const findAnimalNamed = (ownerId: number, wanted: string) =>
  animals.find(({ ownerId: owner, name, isDeleted }) => owner === ownerId && name === wanted && !isDeleted)
