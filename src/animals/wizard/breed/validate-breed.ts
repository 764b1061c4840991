import type { PlainTextKey } from '~/packages/localisation'
import { ANIMAL_CONFIG } from '~/packages/service-access'

/** What is wrong with a typed breed. An empty field is not ready, but nothing is said about it. */
export const findBreedError = (breed: string): PlainTextKey | undefined => {
  if (breed.length === 1) return 'features.animals.min_length_error'
  if (breed.length >= ANIMAL_CONFIG.RACE_CHARACTER_LIMIT) return 'features.animals.breed_max_length_error'
  return /^[0-9]/.test(breed) ? 'features.animals.breed_starts_with_digit_error' : undefined
}
