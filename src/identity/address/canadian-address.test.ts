/*
 * Checks the postal code pattern together with its tidying, and the search for a province by name.
 */
import { findRegionByName } from './find-region'
import { CA_POSTAL_CODE_REGEX, tidyPostalCode } from './postal-code'

// D appears in no position of a code, and W only after the first letter: "A1W" passes, "W1A" does
// not. Blanks in the middle may be many or none, but a hyphen is refused.
test.each([
  ['A1A 1A1', true],
  ['a1a1a1', true],
  ['A1W   1A1', true],
  [' M5V 2B7 ', true],
  ['W1A 1A1', false],
  ['D1A 1A1', false],
  ['A1A 1A', false],
  ['A1A-1A1', false],
])('the postal code "%s" can be right: %s', (typed, isRight) => {
  expect(CA_POSTAL_CODE_REGEX.test(tidyPostalCode(typed))).toBe(isRight)
})

test('a province is found with or without its accents', () => {
  const regions = ['Ontario', 'Quebec'].map(name => ({ id: name, name, state: name, prescriptions_enabled: false }))
  expect(findRegionByName(regions, ' québec')?.id).toBe('Quebec')
  // The whole name has to match; a beginning is not enough.
  expect(findRegionByName(regions, 'Qué')).toBeUndefined()
})
