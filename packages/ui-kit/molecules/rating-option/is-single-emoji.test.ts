import { isSingleEmoji } from './is-single-emoji'

test.each([
  ['a face', '\u{1F600}', true],
  ['a picture of the first plane', '\u2B50', true],
  ['a place kept for later pictures', '\u{1FC00}', true],
  ['a picture with a sign that chooses its form', '\u2764\uFE0F', false],
  ['a hand with a skin tone', '\u{1F44D}\u{1F3FD}', false],
  ['a flag', '\u{1F1F8}\u{1F1EA}', false],
  ['a star that is a letter', '\u2605', false],
  ['a digit', '5', false],
  ['a word', 'good', false],
])('%s', (_name, text, isOne) => {
  expect(isSingleEmoji(text)).toBe(isOne)
})
