/*
 * Checks both sides of the two-week limit, with exactly 14 days counted as old.
 */
import { isOldJournal } from './is-old-journal'

test.each([
  ['signed 13 days ago', '2025-03-07T12:00:01Z', false],
  ['signed 14 days ago', '2025-03-06T12:00:00Z', true],
  ['not signed', null, false],
])('a journal that was %s', (_name, signedAt, isOld) =>
  expect(isOldJournal(signedAt, new Date('2025-03-20T12:00:00Z'))).toBe(isOld),
)
