import { configureStore } from '@reduxjs/toolkit'
import { callScreen } from '~/packages/platform/calls'
import { fakeService } from '~/packages/service-access/fixtures'
import {
  callKitAudioSessionCreated,
  callSliceReducer,
  incrementVideoCallFailure,
  inVideoRoom,
  nonCallkitCallStarted,
  receivedMessage,
  selectVideoCallFailureCount,
  setChatOpen,
} from '../call-slice'
import { endAllCalls, endRemoteCallThunk, incomingCallDisplayedThunk } from './call-operations'

const payload = {
  UUID: 'owner',
  userToken: '',
  sessionId: '',
  secret: 'call secret',
  identifier: 'Amara Okafor',
  appointmentId: '42',
  apiKeys: { video: '', websocket: '' },
  analytics: { analytics_pet_type: 'dog', analytics_service_type: 'vet' },
}

const createPhone = () => {
  const asked: string[] = []
  jest.spyOn(callScreen, 'decline').mockImplementation(uuid => void asked.push(`decline ${uuid}`))
  jest.spyOn(callScreen, 'reportEnded').mockImplementation((uuid, reason) => void asked.push(`${reason} ${uuid}`))
  const store = configureStore({ reducer: { call: callSliceReducer } })
  const { dispatch } = store
  return {
    asked,
    dispatch,
    getState: () => store.getState(),
    ring: (uuid: string) => dispatch(incomingCallDisplayedThunk(uuid, payload)),
  }
}

test('one call rings at a time, and none beside the one that the owner has answered', () => {
  const { asked, dispatch, getState, ring } = createPhone()
  const currentCall = () => getState().call.currentCall?.callData.uuid
  expect([ring('one'), ring('ONE'), ring('two')]).toEqual([true, false, true])
  expect(asked).toEqual(['missed one'])

  dispatch(nonCallkitCallStarted({ type: 'DeviceStartedCall', uuid: 'own' }))
  expect([currentCall(), getState().call.currentCall?.answered]).toEqual(['two', false])
  dispatch(inVideoRoom(true))
  expect(ring('three')).toBe(false)
  expect([currentCall(), asked.at(-1)]).toEqual(['two', 'decline three'])
})

test('a call that ends is reported once, with its own token, whatever follows', async () => {
  const requests = fakeService({ '*': 500 })
  jest.spyOn(console, 'error').mockImplementation()
  const { dispatch, ring } = createPhone()
  ring('one')
  dispatch(endRemoteCallThunk('another'))
  dispatch(endRemoteCallThunk('ONE'))
  dispatch(endRemoteCallThunk('one'))
  await new Promise(resolve => setTimeout(resolve))
  expect(requests.map(({ url, headers }) => [new URL(url).pathname, headers.get('Authorization')])).toEqual([
    ['/api/appointments/42/event/call', 'Bearer call secret'],
  ])
  expect(await requests[0]?.json()).toEqual({ appointmentId: 42, event: 'Rejected' })
})

test('after a call its chat is gone, and its failures are still counted', () => {
  const { dispatch, getState } = createPhone()
  const message = { message: 'Hello', timestamp: '2026-12-23T02:00:00.000Z', displayName: 'Vet', userId: 1 }
  dispatch(callKitAudioSessionCreated(true))
  dispatch(receivedMessage(message))
  expect(getState().call.showMessagePopup).toBe(true)
  dispatch(setChatOpen({ visible: true }))
  dispatch(receivedMessage(message))
  expect(getState().call).toMatchObject({ showMessagePopup: false, messages: [message, message] })
  dispatch(incrementVideoCallFailure(42))
  dispatch(incrementVideoCallFailure(42))

  dispatch(endAllCalls())
  expect(getState().call).toMatchObject({
    messages: [],
    chatOpen: { visible: false },
    callKitAudioSessionActivated: true,
  })
  expect([42, 43].map(id => selectVideoCallFailureCount(id)(getState()))).toEqual([2, 0])
})
