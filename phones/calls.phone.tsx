/*
 * Plays a video call from the clinic against the whole application on both platforms, from the
 * push to the answer, the refusal or the hang-up. The local service makes the call, its push is
 * caught, and the data is told to the application in the form that the platform's native side
 * would use. What follows is read from the reports in `sent`, from what the native doubles noted
 * and from the screen on top. The tests share one owner, one appointment and one drawn
 * application, which the last test closes and opens again.
 */
import { AppRegistry, DeviceEventEmitter, Platform } from 'react-native'
import { Root } from '~/App/root'
import { app as service } from '~/local-service/app'
import * as pages from '~/local-service/push/pages'
import { navigationRef } from '~/packages/navigation'
import { forgetDeviceTokens } from '~/packages/notifications'
import type { RealtimeSettings } from '~/packages/platform/realtime'
import { userToken } from '~/packages/service-access'
import { askedOfPhone, close, find, happen, native, open, press } from './owner-hands'

type Listener = (event: object) => void

/** Who listens for the vet's hang-up, by channel. */
const mockListeners = new Map<string, Listener>()
// Jest lifts this call above the imports and lets its factory refer to outer variables only if
// their names begin with `mock`. The map is touched only on subscribing, when it already exists.
jest.mock('~/packages/platform/realtime', () => ({
  createPusherWebsocket: ({ jwt }: RealtimeSettings) => ({
    // Without a token nothing is subscribed, so a hang-up reaches the application only if it has
    // passed on the `jwt` of the push.
    subscribe: (channel: string, _event: string, listener: Listener) => jwt && mockListeners.set(channel, listener),
    unsubscribeChannel: (channel: string) => mockListeners.delete(channel),
    disconnect: () => {},
  }),
}))

const isIphone = Platform.OS === 'ios'
/**
 * The call events reported to the service, in order, such as `Answered`; emptied before each test.
 */
const sent: string[] = []
const registered: string[] = []
// The bodies are read from a clone, because a request's body can be read only once and the service
// still needs it.
native.service = async request => {
  if (request.url.includes('/event/call')) sent.push(((await request.clone().json()) as { event: string }).event)
  if (request.url.includes('/push-notifications/token'))
    registered.push(((await request.clone().json()) as { token: string }).token)
  return service.fetch(request)
}

const ask = async (operation: string, body: object) => {
  const answer = await service.request(`/clinic/${operation}`, { method: 'POST', body: JSON.stringify(body) })
  return (await answer.json()) as { token: string; user: { uuid: string }; appointments: { id: number }[] }
}

let owner: Awaited<ReturnType<typeof ask>>
/**
 * A function, because `owner` is filled in `beforeAll`, long after this line has run.
 */
const appointmentId = () => owner.appointments[0]!.id

/** The push of a call, as the service sends it to Android. */
const callFromClinic = async () => {
  // The push is caught here instead of being sent. Below, `lastCall` picks the newest one, even if
  // the spy has caught others before.
  const send = jest.spyOn(pages, 'sendToPages').mockReturnValue(1)
  await ask('call', { appointmentId: appointmentId() })
  return (send.mock.lastCall![0] as { message: { data: Record<string, string> } }).message.data
}

/** Whether anything is drawn. A closed application that a call has started only hears of it. */
let isOpen = false

/**
 * On iOS, or while anything is drawn, the event goes through the emitter. A closed Android
 * application is started with a headless task instead, named like the event unless `taskOfClosed`
 * says otherwise.
 */
const tell = async (event: string, data: unknown, taskOfClosed = event) => {
  await happen(() => {
    if (isOpen || isIphone) DeviceEventEmitter.emit(event, data)
    else AppRegistry.startHeadlessTask(1, taskOfClosed, data)
  })
  // A second round gives work that the first one set off time to finish before the test looks.
  await happen()
}

/**
 * Android gets the push data as it is. iOS gets it inside the event of a displayed call, with
 * fields renamed: `jwt` becomes `secret` and `vetDisplayName` becomes `identifier`. The UUID is
 * upper-cased here but passed unchanged by `choose`, so the two may differ in case.
 */
const ring = async () => {
  const data = await callFromClinic()
  const { jwt: secret, vetDisplayName: identifier, appointmentId, uuid, analytics_pet_type } = data
  if (isIphone)
    await tell('RNCallKeepDidDisplayIncomingCall', {
      callUUID: uuid?.toUpperCase(),
      error: '',
      payload: {
        ...{ UUID: owner.user.uuid, secret, identifier, appointmentId, analytics: { analytics_pet_type } },
        apiKeys: { video: 'key', websocket: 'key' },
      },
    })
  else await tell('rnfb_messaging_message_received', { data }, 'ReactNativeFirebaseMessagingHeadlessTask')
  return data
}

/**
 * On Android the event brings the call's data along again; on iOS it brings only the UUID, so the
 * application must remember the rest from the ringing. "accept" becomes the action `accept-call`
 * on the one and an `Answer` event on the other.
 */
const choose = (choice: 'accept' | 'decline', data: Record<string, string>) =>
  isIphone
    ? tell(`RNCallKeepPerform${choice === 'accept' ? 'Answer' : 'End'}CallAction`, { callUUID: data.uuid })
    : tell('app.notifee.notification-event', {
        type: 2,
        detail: { notification: { id: 'call', data }, pressAction: { id: `${choice}-call` } },
      })

/**
 * If nobody listens on the appointment's channel, this does nothing, and the mistake shows only in
 * the expectations that follow.
 */
const hangUp = (data: Record<string, string>) =>
  happen(() => mockListeners.get(`private-appointment.${data.appointmentId}`)?.({ event: 'Hangup' }))

/**
 * The last route of the root navigator is the one on top.
 */
const openScreen = () => navigationRef.getRootState()?.routes.at(-1)?.name

const openApplication = () => {
  // `tell` reads this flag, so it has to change together with what is drawn.
  isOpen = true
  return open(<Root />)
}

beforeAll(async () => {
  owner = await ask('owners', { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: 1 }] })
  // The token has to be kept before the application is drawn, so that the start leads to the home
  // screen and not to the welcome.
  await userToken.set(owner.token)
  native.permission = 'granted' // else Home asks for what the call needs
  await openApplication()
  await find('HomeScreen')
  native.permission = 'denied'
})
beforeEach(() => {
  sent.length = 0
  native.asked.length = 0
})
afterAll(close)

const onIphone = isIphone ? test : test.skip
const onAndroid = isIphone ? test.skip : test

onIphone('the service learns where the owner can be rung, until they sign out', async () => {
  await tell('RNVoipPushRemoteNotificationsRegisteredEvent', 'address for calls')
  expect(registered).toContain('address for calls')
  expect(askedOfPhone('settings')).toEqual([])
  // Only this part of signing out is needed here: it is what writes the setting, which the
  // registration above leaves untouched.
  await happen(forgetDeviceTokens)
  expect(askedOfPhone('settings')).toEqual([[{ ringsForCalls: false }]])
})

test('a declined call is reported, and nothing opens', async () => {
  await choose('decline', await ring())
  expect(sent).toEqual(['Rejected'])
  expect(openScreen()).toBe('TabNavigator')
})

test('a call that the vet gives up rings no longer', async () => {
  await hangUp(await ring())
  if (isIphone) return expect(askedOfPhone('endAllCalls')).toHaveLength(1)
  const [[call]] = askedOfPhone('call') as [[{ id: string }]]
  // The ids are given as a list within the arguments of a noted call, so two levels are removed:
  // [[['a']]] becomes ['a'].
  expect(askedOfPhone('cancelCall').flat(2)).toContain(call.id)
})

onAndroid('a call that nobody answers falls silent, and can still be answered', async () => {
  const timers = jest.spyOn(globalThis, 'setTimeout')
  await ring()
  // Instead of waiting fifty seconds, the test picks the callback of the timer started with 50,000
  // ms and runs it at once.
  await happen(timers.mock.calls.find(([, milliseconds]) => milliseconds === 50_000)?.[0])
  const shown = askedOfPhone('call').flat() as { id: string; android: { loopSound: boolean } }[]
  expect(shown.map(({ android }) => android.loopSound)).toEqual([true, false])
  // Android replaces a notification by a later one with the same id, so the silent one takes the
  // place of the ringing one.
  expect(shown[1]?.id).toBe(shown[0]?.id)
})

test('an answered call opens the video room, and a second one meanwhile leaves the owner alone', async () => {
  await choose('accept', await ring())
  expect(openScreen()).toBe('VideoRoom')
  expect(sent).toEqual(['Answered'])
  // Emptied again, so that the expectations below see only what the second call causes.
  native.asked.length = 0
  await ring()
  if (isIphone) expect(askedOfPhone('declineCall')).toHaveLength(1)
  else expect(askedOfPhone('call')).toEqual([])
  expect(sent).toEqual(['Answered'])
  // A running call turns others away, as just shown, so it is ended before the next test rings
  // again.
  await press('EndCallButton')
})

test('a closed application rings too: "Decline" is reported, and "Answer" opens the video room', async () => {
  await close()
  isOpen = false
  const call = await ring()
  expect(askedOfPhone('taskDone')).toEqual([]) // as long as it rings, Android must hear the vet hang up
  await choose('decline', call)
  if (!isIphone) expect(askedOfPhone('taskDone')).not.toEqual([])
  expect(sent).toEqual(['Rejected'])

  // The answer is given while nothing is drawn, so the application has to remember it until it is
  // opened and then go to the video room.
  await choose('accept', await ring())
  await openApplication()
  await find('VideoRoom')
  expect(sent).toEqual(['Rejected', 'Answered'])
})
