import type { AnimalRecord } from './animal'
import { ANIMAL_CONFIG, AnimalGender } from './animal-constants'

/** A consultation needs to know the sex, but can do without the weight. */
type Mode = 'general' | 'strict-gender'

const lacksBasics = ({ birthdate, gender, weightInGrams, name }: AnimalRecord, mode: Mode) => {
  const lacksGender = !gender.value || (mode === 'strict-gender' && gender.value === AnimalGender.UNKNOWN)
  const lacksWeight = mode === 'general' && !weightInGrams
  return !birthdate || lacksGender || lacksWeight || name.length > ANIMAL_CONFIG.NAME_CHARACTER_LIMIT
}

const lacksBreed = ({ race }: AnimalRecord) => !race || race.length >= ANIMAL_CONFIG.RACE_CHARACTER_LIMIT

/** Whether the owner still has to complete the profile. Nobody is asked to complete another owner's pet. */
export const isAnimalIncomplete = (animal: AnimalRecord, mode: Mode = 'general') => {
  if (animal.shared && !animal.isAuthenticatedUserAnimalOwner) return false
  if (lacksBasics(animal, mode)) return true
  switch (animal.animalType.key) {
    case 'dog':
    case 'cat':
      return lacksBreed(animal)
    case 'horse':
      return !animal.height || lacksBreed(animal)
    default:
      return false
  }
}
