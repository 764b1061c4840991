import { browserLineBreaks } from './line-breaks'

test.each([
  ['a long word may be divided', 'Terminbenachrichtigungen', 'auto'],
  ['so may those of a sentence with a number', 'Terminbenachrichtigungen 15 Minuten vorher', 'auto'],
  ['an e-mail address may not', 'kim.field@example.com', 'manual'],
  ['nor may it within a sentence', 'Wir haben einen Code an kim.field@example.com geschickt', 'manual'],
  ['nor may a policy number', 'HEARTLANDPETS-0012', 'manual'],
])('hyphens: %s', (_name, text, hyphens) => {
  expect(browserLineBreaks(false, text)).toMatchObject({ hyphens })
})
