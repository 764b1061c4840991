/*
 * Pins the limits of a typed breed: one letter is too short, 59 pass and 60 are too many.
 */
import { findBreedError } from './validate-breed'

test.each([
  ['', undefined],
  ['L', 'min_length_error'],
  ['Lop', undefined],
  ['2 kinds', 'breed_starts_with_digit_error'],
  ['a'.repeat(59), undefined],
  ['a'.repeat(60), 'breed_max_length_error'],
])('the breed "%s" shows %s', (breed, error) => {
  expect(findBreedError(breed)).toBe(error && `features.animals.${error}`)
})
