import { pathOfLink } from './path-of-link'

test.each([
  ['quilmar://appointments/12?caseId=34', '/appointments/12?caseId=34'],
  ['Quilmar://home', '/home'],
  ['https://www.quilmar.example/se/invitecode/AB12', '/se/invitecode/AB12'],
  ['quilmar://', undefined],
  ['https://www.quilmar.example', undefined],
  ['https://quilmar.example.evil.example/home', undefined],
  ['https://evilquilmar.example/home', undefined],
  ['http://www.quilmar.example/home', undefined],
  ['https://evil.example/?next=quilmar://home', undefined],
])('%s leads to %s', (link, path) => {
  expect(pathOfLink(link)).toBe(path)
})
