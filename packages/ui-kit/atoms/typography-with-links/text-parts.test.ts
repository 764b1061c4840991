import { extractText } from './text-parts'

test.each([
  ['', []],
  ['  no links  ', [{ text: 'no links' }]],
  [
    `Write to <a href='mailto:a@b.example'> our support </a> now`,
    [{ text: 'Write to ' }, { text: 'our support', link: 'mailto:a@b.example' }, { text: ' now' }],
  ],
  [`<a href="">nowhere</a>`, [{ text: 'nowhere', link: '' }]],
  [
    `a <a href="x">b</a> <a href="y">never closed`,
    [{ text: 'a ' }, { text: 'b', link: 'x' }, { text: ' ' }, { text: 'a href="y">never closed' }],
  ],
  [`<a href="x">b</a>5 <`, [{ text: 'b', link: 'x' }, { text: '5 ' }, { text: '<' }]],
])('the words and links of "%s"', (text, parts) => {
  expect(extractText(text)).toEqual(parts)
})
