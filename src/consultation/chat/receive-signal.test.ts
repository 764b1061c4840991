import { configureStore } from '@reduxjs/toolkit'
import { callSliceReducer, receivedMessage, setChatOpen, vetIsTyping } from '../call-slice'
import { receiveSignal } from './receive-signal'

const message = { message: 'Hello', timestamp: '2026-03-01T14:00:00.000Z', displayName: 'Amara Okafor', userId: -1 }

const createStore = () => configureStore({ reducer: { call: callSliceReducer } })

afterEach(() => jest.useRealTimers())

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
  const store = createStore()
  const dispatch = jest.spyOn(store, 'dispatch')
  receiveSignal({ type, data }, store)
  expect(dispatch.mock.calls).toEqual(action ? [[action]] : [])
})

test.each([
  ['by the application while the chat is closed', false, 'Amara Okafor: Hello'],
  ['by the browser alone while it is open', true, ''],
])('a message is read aloud %s', (_name, visible, spoken) => {
  jest.useFakeTimers()
  const store = createStore()
  store.dispatch(setChatOpen({ visible }))
  receiveSignal({ type: 'veterinary-chat', data: JSON.stringify(message) }, store)
  jest.runAllTimers()
  const speaker = document.querySelector('[aria-live="assertive"]')!
  expect(speaker.textContent).toBe(spoken)
  speaker.textContent = ''
})
