/*
 * Plays a sign-out without a network, the next start, another owner's sign-in and the network's
 * return, and logs each try to delete or register a token. The order in that log is what matters.
 */
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { push } from '~/packages/platform/push'
import { userApi } from '~/packages/service-access'
import { createServiceStore, fakeService, mockUser } from '~/packages/service-access/fixtures'
import { forgetDeviceTokens, setupBackgroundPushMessageListener, useSavePushToken } from '.'

test('after a sign-out without a network the former token is deleted before the next owner gets one', async () => {
  const happened: string[] = []
  fakeService({
    'GET /api/v2/user': { data: mockUser.USER },
    'PUT /api/v2/push-notifications/token': () => void happened.push('registered'),
  })
  jest.spyOn(push, 'deleteToken').mockImplementation(() => {
    happened.push(navigator.onLine ? 'deleted' : 'not deleted')
    return navigator.onLine ? Promise.resolve() : Promise.reject(new Error('No network'))
  })
  const network = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  const show = jest.spyOn(push, 'showNotification').mockResolvedValue()
  const listen = jest.spyOn(push, 'onMessage')

  // The first failed try. The note on the device was set before it, so it stays for the next
  // start.
  await expect(forgetDeviceTokens()).rejects.toThrow()
  setupBackgroundPushMessageListener() // the next start
  // The listener registered last is the one that shows messages; it keeps quiet while the note is
  // there.
  listen.mock.lastCall?.[0]({ notification: { title: 'The journal of Rex is ready' } })
  expect(show).not.toHaveBeenCalled()

  const store = createServiceStore()
  renderHook(useSavePushToken, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> })
  // The user's arrival makes the hook register, but the third failed deletion rejects before a
  // token is asked for.
  await act(() => store.dispatch(userApi.endpoints.getUser.initiate()))
  expect(happened).toEqual(['not deleted', 'not deleted', 'not deleted'])

  network.mockReturnValue(true)
  await act(async () => {
    dispatchEvent(new Event('online'))
    await new Promise(resolve => setTimeout(resolve, 50))
  })
  // The retry from the start and the hook both react to the network, yet share one running
  // deletion, hence a single 'deleted'.
  expect(happened.slice(3)).toEqual(['deleted', 'registered'])
})
