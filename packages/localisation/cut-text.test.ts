/*
 * Holds where a text may be cut; lengths count UTF-16 units, so the dog alone takes two.
 */
import { cutText } from './cut-text'

test.each([
  ['Rex', 3, 'Rex'],
  ['Rexy', 3, 'Rex'],
  ['Re🐶', 3, 'Re'],
  ['Re🐶y', 4, 'Re🐶'],
  ['Re👩🏽‍⚕️', 4, 'Re'], // a vet: five signs in one
  ['R🇸🇪🇫🇮', 5, 'R🇸🇪'],
  ['R🇸🇪🇫🇮', 7, 'R🇸🇪'],
  ['Zoe\u0308', 3, 'Zo'],
])('"%s" in %s letters is "%s"', (text, length, cut) => {
  expect(cutText(text, length)).toBe(cut)
})
