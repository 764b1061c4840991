import type { Animal } from './animal'
import { createMockAnimal } from '../fixtures/create-mock-animal'
import { isAnimalIncomplete } from './is-animal-incomplete'

const shared = { data: { isShared: true, isSharedBy: { id: 1, name: 'Ada' }, isSharedWith: [] } }
const rabbit = { id: 3, name: 'Rabbit', key: 'rabbit' } as const
const horse = { id: 10, name: 'Horse', key: 'horse' } as const

test.each<[string, Partial<Animal>, 'general' | 'strict-gender', boolean]>([
  ['everything', {}, 'general', false],
  ['no birth date', { birthdate: '' }, 'general', true],
  ['no weight', { weightInGrams: null }, 'general', true],
  ['no weight, before a booking', { weightInGrams: null }, 'strict-gender', false],
  ['an unknown sex', { gender: { value: 'u', name: '' } }, 'general', false],
  ['an unknown sex, before a booking', { gender: { value: 'u', name: '' } }, 'strict-gender', true],
  ['a breed of 60 letters', { race: 'x'.repeat(60) }, 'general', true],
  ['a rabbit without a breed', { animalType: rabbit, race: null }, 'general', false],
  ['a horse without a height', { animalType: horse }, 'general', true],
  ['another owner’s pet', { birthdate: null, shared, isAuthenticatedUserAnimalOwner: false }, 'general', false],
])('a profile with %s', (_name, parts, mode, isIncomplete) => {
  expect(isAnimalIncomplete(createMockAnimal(parts), mode)).toBe(isIncomplete)
})
