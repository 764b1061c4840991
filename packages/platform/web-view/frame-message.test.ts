import { readFrameMessage } from './frame-message'

const origin = 'https://service.quilmar.example'
const token = '{"type":"token"}'
const provider = 'https://pay.example/session/1'
const newAddress = JSON.stringify({ type: 'address', payload: { url: `${origin}/reset` } })

test.each([
  ['the opened page', token, origin, { text: token }],
  ['the opened page, no JSON', 'hello', origin, { text: 'hello' }],
  ['the opened page, on its way', newAddress, origin, { address: `${origin}/reset` }],
  ['the other page that is trusted', token, 'https://pay.example', { text: token }],
  ['a longer host', token, `${origin}.other.example`, {}],
  ['the same host without encryption', token, 'http://service.quilmar.example', {}],
  ['a page without an origin', token, 'null', {}],
  ['a browser extension', { type: 'token' }, origin, {}],
])('a message of %s', (_name, data, from, expected) => {
  expect(readFrameMessage({ data, origin: from }, [`${origin}/sign-in?lang=sv`, provider])).toEqual(expected)
})
