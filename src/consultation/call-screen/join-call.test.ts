import { configureStore } from '@reduxjs/toolkit'
import { Platform } from 'react-native'
import { callNotifications, callScreen } from '~/packages/platform/calls'
import type { CallData, IncomingCallKitCall } from '../call-data'
import { callSliceReducer, incomingCall } from '../call-slice'
import { joinCall } from './join-call'

const onIPhone: IncomingCallKitCall = {
  type: 'IncomingCallKit',
  uuid: 'one',
  userUUID: 'owner',
  sessionId: '',
  videoToken: '',
  appointmentId: 42,
  secret: 'call secret',
  apiKey: '',
  analytics: {},
}

/** A phone on which a call may ring, and what the application asks of it. */
const join = (os: 'ios' | 'android', ringing?: CallData) => {
  jest.replaceProperty(Platform, 'OS', os)
  const asked: string[] = []
  jest.spyOn(callScreen, 'answer').mockImplementation(uuid => void asked.push(`answer ${uuid}`))
  jest.spyOn(callScreen, 'start').mockImplementation((_uuid, name) => void asked.push(`call ${name}`))
  jest.spyOn(callScreen, 'markActive').mockImplementation(() => void asked.push('mark active'))
  jest.spyOn(callNotifications, 'cancelAll').mockImplementation(() => Promise.resolve(void asked.push('cancel all')))
  const store = configureStore({ reducer: { call: callSliceReducer } })
  if (ringing) store.dispatch(incomingCall(ringing))
  const call = store.dispatch(joinCall('Amara Okafor'))
  return { asked, call, current: store.getState().call.currentCall }
}

afterEach(() => jest.restoreAllMocks())

test('a call that rings is the one that is joined', () => {
  expect(join('ios', onIPhone)).toMatchObject({
    asked: ['answer one'],
    call: { type: 'already-started', call: onIPhone },
  })
  const ringing = { type: 'IncomingAndroidCall', uuid: 'two' } as const
  expect(join('android', ringing)).toMatchObject({
    asked: ['mark active', 'cancel all'],
    call: { type: 'started-from-device' },
    current: { callData: ringing },
  })
})

test.each([
  ['ios', 'call Amara Okafor'],
  ['android', 'mark active'],
] as const)('where none rings the owner begins one: %s', (os, asked) => {
  expect(join(os)).toMatchObject({
    asked: [asked],
    call: { type: 'started-from-device' },
    current: { callData: { type: 'DeviceStartedCall' }, answered: true },
  })
})
