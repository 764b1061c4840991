import { DeviceEventEmitter } from 'react-native'
import { act, create, type ReactTestRenderer } from 'react-test-renderer'
import { Root } from '~/App/root'
import { navigationRef } from '~/packages/navigation'

declare const native: { asked: [string, ...unknown[]][]; openedBy: { message?: object; link?: string } }

const link = 'quilmar://countrypicker'
const asked = (name: string) => native.asked.filter(([asked]) => asked === name).map(([, ...given]) => given)
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name)
const happen = (what: () => unknown, milliseconds = 500) =>
  act(async () => {
    await what()
    await new Promise(resolve => setTimeout(resolve, milliseconds))
  })

let application: ReactTestRenderer | undefined

beforeAll(async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'))
  await happen(() => (application = create(<Root />)), 4000)
})
afterAll(() => act(() => application?.unmount()))

test('the application starts without a network', () => {
  expect(routes()).toEqual(['CountryList'])
  expect(asked('configSettings')).toEqual([['[DEFAULT]', expect.objectContaining({ fetchTimeout: 2 })]])
  expect(asked('configDefaults')).toHaveLength(1)
})

test('a push message is shown while the application is open, and its press is counted once', async () => {
  const message = { messageId: '1', notification: { title: 'Vet' }, data: { link, eventName: 'VetReady' } }
  await happen(() => DeviceEventEmitter.emit('rnfb_messaging_message_received', message))
  expect(asked('notification')).toMatchObject([[{ content: { title: 'Vet', data: { link } } }]])

  for (let time = 0; time < 2; time++)
    await happen(() => DeviceEventEmitter.emit('rnfb_messaging_notification_opened', message))
  expect(asked('event').filter(([name]) => name === 'vet_ready_click')).toHaveLength(1)
  expect(routes()).toContain('CountryList')
})
