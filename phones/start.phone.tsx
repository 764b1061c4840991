/*
 * Starts the whole application once, without a network, and leads it through its launch, a push
 * message, dialogs and the change of environment. The tests share that one mounted tree and its
 * navigation state, so their order matters: the first expects `CountryList` alone, and later ones
 * open further screens on top. What the application asks of native code is read back with
 * `askedOfPhone`.
 */
import { DeviceEventEmitter, Platform } from 'react-native'
import { Root } from '~/App/root'
import { Config } from '~/packages/constants'
import { navigate, navigationRef } from '~/packages/navigation'
import { userToken } from '~/packages/service-access'
import { askedOfPhone, close, find, findAll, happen, open, press, type } from './owner-hands'

const link = 'quilmar://countrypicker'
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name)

beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation() // each request reports that it found no network
  await open(<Root />)
  await find('CountryList')
})
afterAll(close)

test('the application starts without a network', () => {
  expect(routes()).toEqual(['CountryList'])
  expect(askedOfPhone('hideLaunchScreen')).toHaveLength(1)
  expect(askedOfPhone('configSettings')).toEqual([['[DEFAULT]', expect.objectContaining({ fetchTimeout: 2 })]])
  expect(askedOfPhone('configDefaults')).toHaveLength(1)
})

test('a push message is shown while the application is open, and its press is counted once', async () => {
  const message = { messageId: '1', notification: { title: 'Vet' }, data: { link, eventName: 'VetReady' } }
  await happen(() => DeviceEventEmitter.emit('rnfb_messaging_message_received', message))
  expect(askedOfPhone('notification')).toMatchObject([[{ content: { title: 'Vet', data: { link } } }]])

  // The same message, with the same `messageId`, is opened twice, and its `VetReady` must turn
  // into a single `vet_ready_click`.
  for (let time = 0; time < 2; time++)
    await happen(() => DeviceEventEmitter.emit('rnfb_messaging_notification_opened', message))
  expect(askedOfPhone('event').filter(([name]) => name === 'vet_ready_click')).toHaveLength(1)
  expect(routes()).toContain('CountryList')
})

test('a dialog opens anew when the one above it has closed: an iPhone has taken it away', async () => {
  const findWindow = () => findAll(({ type }) => type === ('Modal' as unknown))[0]
  await happen(() => navigate('Confirm', { title: 'Sure?', message: '', buttonText: 'Yes' }))
  const firstWindow = findWindow()
  await happen(() => navigate('NetworkErrorDialog'))
  await press('TestDialogButtonPrimary')
  await find('ConfirmDialogButton')
  // Compares by identity: Android keeps the first window, while an iPhone must get a new one.
  // Comparing inside `expect` leaves only a boolean to print when it fails, not two trees.
  expect(findWindow() === firstWindow).toBe(Platform.OS === 'android')
  await press('ConfirmDialogButton')
})

test('a screen that opens above a dialog is no dialog itself', async () => {
  await happen(() => navigate('Confirm', { title: 'Sure?', message: '', buttonText: 'Yes', secondaryButtonText: 'No' }))
  await happen(() => navigate('WelcomeScreen'))
  const presentations = findAll(({ props }) => 'stackPresentation' in props).map(
    ({ props }) => props.stackPresentation as string,
  )
  // Screens from earlier tests are still in the stack, so only the last two count: the dialog,
  // then the screen above it.
  expect(presentations.slice(-2)).toEqual(['transparentModal', 'push'])
})

test('the way to the sandbox restarts the phone without the token of the owner', async () => {
  // Changes the shared object in place, so the application's own imports of `Config` see
  // production too.
  Object.assign(Config, { ENV: 'production' })
  await userToken.set('secret')
  await happen(() => navigate('WelcomeScreen'))
  for (let time = 0; time < 5; time++) await press('WelcomeLogo')
  await type('TestEnvironmentInput', 'BRAMBLE')
  // Typing the name alone must not restart anything; only the button below does.
  expect(askedOfPhone('restart')).toEqual([])
  await press('TestEnvironmentDialogPrimaryAction')
  expect(askedOfPhone('restart')).toHaveLength(1)
  // `false` is how `get` tells that there is no token.
  expect(await userToken.get()).toBe(false)
})
