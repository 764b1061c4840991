/*
 * Runs isEmailAddress over a table of addresses, with the limits of length first and then faults
 * of form on either side of the @ sign.
 */
import { isEmailAddress } from './is-email-address'

/**
 * The longest label allowed; `${label}a` has 64 characters and is refused.
 */
const label = 'a'.repeat(63)

// The address of 255 characters adds up as 2 + 3 × 64 + 58 + 3. Each label keeps within 63, so
// only the total is over its limit of 254.
test.each([
  ['ada@example.se', true],
  ["a.d'a+vet`s@mail-.under-1.exa--mple.co-op", true],
  [`${'a'.repeat(64)}@example.com`, true],
  [`a@${label}.${label}.${label}.${'a'.repeat(58)}.se`, false], // 255 characters
  [`${'a'.repeat(65)}@example.com`, false],
  [`a@${label}a.com`, false],
  ['', false],
  ['ada', false],
  ['ada@example', false],
  ['ada@berg@example.com', false],
  [' ada@example.com', false],
  ['ada@example.com ', false],
  ['.ada@example.com', false],
  ['ada.@example.com', false],
  ['a..da@example.com', false],
  ['`ada@example.com', false],
  ['åda@example.com', false],
  ['ada@example.c', false],
  ['ada@example.1com', false],
  ['ada@example.c--om', false],
  ['ada@example-.com', false],
  ['ada@-example.com', false],
  ['ada@example..com', false],
])('%s: %s', (text, isValid) => expect(isEmailAddress(text)).toBe(isValid))
