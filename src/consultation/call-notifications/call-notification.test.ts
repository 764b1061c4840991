/*
 * Sends call messages and notification events to the real functions, with the ringtone, the
 * realtime connection and the service replaced. Sounds are collected in order, so the last entry
 * tells whether the phone still rings. Requests are counted to see whether a refusal was reported.
 */
import { callNotifications, RingtoneManager } from '~/packages/platform/calls'
import * as realtime from '~/packages/platform/realtime'
import { fakeService } from '~/packages/service-access/fixtures'
import { storage } from '~/packages/storage'
import { handleNotification, showCallNotification } from './call-notification'

/**
 * Values are strings, as in the message itself; the appointment id is parsed to a number later.
 */
const data = {
  callNotification: '1',
  uuid: 'one',
  appointmentId: '42',
  vetDisplayName: 'Amara Okafor',
  jwt: 'call secret',
  analytics_pet_type: 'dog',
}

/** A signed-in owner's phone. `hangUp` is what the vet does. */
const createPhone = () => {
  storage.set('user-uuid', 'owner')
  // Does nothing until the code under test subscribes; from then on it sends that listener the
  // hang-up.
  let hangUp = () => {}
  jest.spyOn(realtime, 'createPusherWebsocket').mockReturnValue({
    subscribe: (_channel, _event, listener) => {
      hangUp = () => listener({ event: 'Hangup' } as never)
    },
    unsubscribeChannel: () => {},
    disconnect: () => {},
  })
  const sounds: string[] = []
  jest.spyOn(RingtoneManager, 'playDefaultRingtone').mockImplementation(() => void sounds.push('rings'))
  jest.spyOn(RingtoneManager, 'stopDefaultRingtone').mockImplementation(() => void sounds.push('silent'))
  return { sounds, hangUp: () => hangUp() }
}

afterEach(() => jest.restoreAllMocks())

test('a vet who hangs up while the phone begins to ring leaves nothing behind', async () => {
  const { sounds, hangUp } = createPhone()
  // Taken before the spy replaces it, so that the replacement can still call the real one.
  const { show } = callNotifications
  jest.spyOn(callNotifications, 'show').mockImplementation(async notification => {
    // The hang-up comes before the notification has an id, so nothing could be cancelled at that
    // moment. The code has to look again after showing it.
    hangUp()
    return show(notification)
  })
  expect(await showCallNotification({ data })).toEqual({ result: 'no-notification-shown' })
  expect([callNotifications.getDrawn(), sounds.at(-1)]).toEqual([undefined, 'silent'])
})

test.each([
  ['no call', { ...data, callNotification: '0' }, 'owner'],
  ['a call without an id', { ...data, uuid: '' }, 'owner'],
  ['a call for an owner who has signed out', data, undefined],
])('%s does not ring', async (_name, sent, owner) => {
  const { sounds } = createPhone()
  // Removes the stored owner id that the phone was created with, as after signing out.
  if (!owner) storage.clearAll()
  expect(await showCallNotification({ data: sent })).toEqual({ result: 'no-notification-shown' })
  expect(sounds).toEqual([])
})

test('a call that the owner answers in another tab falls silent here, and nobody hears of a refusal', async () => {
  const { sounds } = createPhone()
  const requests = fakeService({ '*': {} })
  const event = { type: 'handled-elsewhere', detail: { notification: { data } } } as const
  expect(handleNotification(event)).toEqual({ result: 'did-nothing' })
  // Lets pending promises run first; a report that was on its way would otherwise be missed and
  // the empty list would prove nothing.
  await new Promise(resolve => setTimeout(resolve))
  expect([sounds, requests]).toEqual([['silent'], []])
})

// The last column is the number of requests to the service. Wiping away and "Decline" each send
// one refusal; delivery and "Answer" send none from here.
test.each([
  ['its delivery', { type: 'delivered' }, 'did-nothing', 0],
  ['wiping it away', { type: 'dismissed' }, 'notification-rejected', 1],
  ['"Decline"', { type: 'pressed', pressAction: { id: 'decline-call' } }, 'notification-rejected', 1],
  ['"Answer"', { type: 'pressed', pressAction: { id: 'accept-call' } }, 'notification-accepted', 0],
] as const)('%s', async (_name, { type, ...detail }, result, reports) => {
  createPhone()
  const requests = fakeService({ '*': {} })
  expect(handleNotification({ type, detail: { notification: { data }, ...detail } })).toEqual({ result })
  await new Promise(resolve => setTimeout(resolve))
  expect(requests).toHaveLength(reports)
})
