/*
 * Drives the message handling from the platform's side: the spies catch the listeners that the
 * set-up registers, and the tests call these as a phone would. Arrivals go on to showing a
 * notification, presses to whoever follows them. The director is tested alone, with listeners of
 * its own.
 */
import { push, type PushMessage } from '~/packages/platform/push'
import { setupBackgroundPushMessageListener, setupPushNotificationsHandlers } from '.'
import { followPresses } from './pressed-message'
import { PushMessageDirector } from './push-message-director'

const message = (data: Record<string, string>): PushMessage => ({ notification: { title: 'Clinic' }, data })

/** Loads the application, and gives what the phone does then. */
const load = () => {
  // The spies must be in place before the set-up runs, as their recorded calls are the only way to
  // its listeners.
  const onMessage = jest.spyOn(push, 'onMessage').mockReturnValue(() => {})
  const onPress = jest.spyOn(push, 'onNotificationPress').mockReturnValue(() => {})
  jest.spyOn(push, 'onMessageOpened').mockReturnValue(() => {})
  jest.spyOn(push, 'setBackgroundMessageHandler').mockReturnValue()
  setupBackgroundPushMessageListener()
  setupPushNotificationsHandlers()
  return {
    arrive: (arriving: PushMessage) => onMessage.mock.calls.forEach(([listener]) => listener(arriving)),
    // Two listeners are registered for presses, one for the open application and one for the
    // background. The state of the application lets just one of them pass a press on.
    press: (pressed: PushMessage) => onPress.mock.calls.forEach(([listener]) => listener(pressed)),
  }
}

/**
 * Loaded once for all tests: the handlers stay registered in the modules, so another load would
 * handle each press twice.
 */
const phone = load()

test('the phone is kept awake until everybody has worked with a message, whoever fails', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation()
  const done: string[] = []
  const director = new PushMessageDirector()
  director.addMessageListener(() => Promise.reject(new Error('out of order')))
  director.addMessageListener(async () => {
    await new Promise(resolve => setTimeout(resolve, 20))
    done.push('slow')
  })
  await director.directMessage(message({}))
  expect(done).toEqual(['slow'])
  expect(report).toHaveBeenCalledTimes(1)
})

test('messages are shown while the application is open, except those that others show', () => {
  const show = jest.spyOn(push, 'showNotification').mockResolvedValue()
  phone.arrive(message({ callNotification: '1' }))
  phone.arrive(message({ ab_nc: 'true' }))
  expect(show).not.toHaveBeenCalled()
  // Only '1' marks a call, so '0' is shown like a message without the field.
  phone.arrive(message({ callNotification: '0', link: 'quilmar://home' }))
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Clinic', data: { callNotification: '0', link: 'quilmar://home' } }),
  )
})

test('a press that comes before there are screens waits for them, and opens them once', async () => {
  const opened: unknown[] = []
  const follow = () => followPresses(({ data }) => opened.push(data?.link))
  // Nobody follows yet, so the press is kept as the waiting message.
  phone.press(message({ link: 'quilmar://home' }))
  await Promise.resolve()

  const end = follow()
  // The waiting message is handed out after a promise, so the test lets that end before the next
  // press, which goes straight to the follower.
  await new Promise(resolve => setTimeout(resolve))
  phone.press(message({ link: 'quilmar://account' }))
  end()
  // Following again asks for a waiting message once more; the first one was cleared when it was
  // handed out.
  follow()
  await new Promise(resolve => setTimeout(resolve))
  expect(opened).toEqual(['quilmar://home', 'quilmar://account'])
})
