import { receivedMessage, vetIsTyping } from '../call-slice'
import { receiveSignal } from './receive-signal'

const message = { message: 'Hello', timestamp: '2026-03-01T14:00:00.000Z', displayName: 'Amara Okafor', userId: -1 }

test.each([
  ['a message', 'veterinary-chat', JSON.stringify(message), receivedMessage(message)],
  ['no text', 'veterinary-chat', '', undefined],
  ['no JSON', 'veterinary-chat', '{"message":', undefined],
  ['something else in JSON', 'veterinary-chat', 'null', undefined],
  ['a message without a time', 'veterinary-chat', JSON.stringify({ ...message, timestamp: 'now' }), undefined],
  ['typing', 'veterinary-is-typing', 'typing', vetIsTyping(true)],
  ['typing no more', 'veterinary-is-typing', '', vetIsTyping(false)],
  ['what the owner sent', 'customer-chat', JSON.stringify(message), undefined],
])('the vet sends %s', (_name, type, data, action) => {
  const dispatch = jest.fn()
  receiveSignal({ type, data }, dispatch)
  expect(dispatch.mock.calls).toEqual(action ? [[action]] : [])
})
