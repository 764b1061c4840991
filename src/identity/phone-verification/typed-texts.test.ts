/*
 * Feeds tables of texts to the two functions that read what is typed into the phone number field
 * and into the boxes of the code.
 */
import { enterText, noDigits } from './code-digits'
import { readTypedPhoneNumber } from './typed-phone-number'

test.each([
  ['0701234567', undefined, '0701234567'],
  ['070-123 45 67', undefined, '0701234567'],
  ['+46 70 123 45 67', '+46', '701234567'],
  ['0046701234567', '+46', '701234567'],
  ['+1 (416) 555-0123', '+1', '4165550123'],
  ['+358 40 1234567', '+358', '401234567'],
  ['+4', undefined, '+4'],
  ['00', undefined, '00'],
  ['12345678901234567890', undefined, '123456789012345'],
])('the typed number %s is read as %s %s', (typed, countryCode, phoneNumber) => {
  expect(readTypedPhoneNumber(typed)).toEqual(countryCode ? { countryCode, phoneNumber } : { phoneNumber })
})

// The strings hold one digit per box, with a blank for an empty box between others: '1 3' means 1,
// nothing, 3. In the second row box 1 holds a 2 and its text becomes '27'; the old 2 is dropped
// and the 7 takes its place, which gives '173'.
test.each([
  ['a digit', '', '7', 0, '7'],
  ['a digit behind another one', '123', '27', 1, '173'],
  ['a digit before another one', '123', '72', 1, '173'],
  ['a letter', '123', '2a', 1, '123'],
  ['nothing', '123', '', 1, '1 3'],
  ['a pasted code', '', '123456', 3, '123456'],
  ['a pasted message', '9', 'Your code is 123 456.', 1, '123456'],
  ['a pasted code behind a digit', '9', '9123456', 0, '123456'],
  ['a code in place of the digit that it begins with', '1', '123456', 0, '123456'],
  ['a code in place of the digit that it ends with', '6', '123456', 0, '123456'],
])('%s in a box', (_name, before, typed, index, after) => {
  const digits = noDigits.map((_digit, box) => before[box] ?? '')
  expect(enterText(digits, typed, index)).toEqual(noDigits.map((_digit, box) => (after[box] ?? '').trim()))
})
