import { isOpenable } from './is-openable'

test.each([
  ['https://www.quilmar.example/shop?a=1', true],
  ['HTTP://quilmar.example', true],
  ['mailto:support@quilmar.example', true],
  ['tel:+46701234567', true],
  ['maps://?q=Main%20St%201', true],
  ['geo:0,0?q=Main%20St%201', true],
  ['quilmarSE://home', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['file:///etc/hosts', false],
  ['intent://scan#Intent;end', false],
  ['quilmar://home', false],
  ['www.quilmar.example', false],
  ['', false],
])('%p may be opened: %p', (link, isAllowed) => {
  expect(isOpenable(link, ['quilmarse'])).toBe(isAllowed)
})
