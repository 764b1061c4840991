import { applicationLink } from './application-link'

test.each([
  ['bank://pay?id=1', 'bank://pay?id=1'],
  ['intent://pay?id=1#Intent;scheme=bank;package=com.bank;end', 'bank://pay?id=1'],
  ['intent://pay?id=1#Intent;package=com.bank;end', undefined],
  ['intent://alert(1)#Intent;scheme=javascript;end', undefined],
  ['JavaScript:alert(1)', undefined],
  ['file:///etc/hosts', undefined],
  [' javascript:alert(1)', undefined],
])('%s hands over to %s', (link, target) => {
  expect(applicationLink(link)).toBe(target)
})
