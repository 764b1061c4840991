import { push } from '~/packages/platform/push'
import { userApi, userToken } from '~/packages/service-access'
import { fakeService } from '~/packages/service-access/fixtures'
import { asyncStore, storage } from '~/packages/storage'
import { knownOwner, openRoutes, openWith } from '../sign-in-fixture'
import { useLogout } from './use-logout'

test('after a sign-out the application knows no more than before the sign-in', async () => {
  fakeService(knownOwner)
  const { store, run } = openWith(useLogout)
  const before = store.getState()
  const pushToken = await push.getToken()

  await userToken.set('secret')
  await asyncStore.setItem('persistedSelectedPetFromPetSelector', '3')
  await asyncStore.setItem('EMAIL_VERIFICATION_REF', 'reference')
  storage.set('HAS_SEEN_PRE_PERMISSION_SCREEN', true)
  await run(() => store.dispatch(userApi.endpoints.getUser.initiate()))

  await run(logout => logout())
  expect(openRoutes()).toEqual(['WelcomeScreen'])
  expect(store.getState()).toEqual(before)
  expect({ ...localStorage }).toEqual({})
  expect(await push.getToken()).not.toBe(pushToken)
})

test('a sign-out that the secure store refuses is told, and the owner stays signed in', async () => {
  fakeService(knownOwner)
  jest.spyOn(console, 'error').mockImplementation()
  const { run } = openWith(useLogout, { others: ['Alert'] })
  await userToken.set('secret')
  jest.spyOn(userToken, 'reset').mockRejectedValueOnce(new Error('The store is locked'))
  await run(logout => logout())
  expect(openRoutes()).toEqual(['Opened', 'Alert'])
  expect(await userToken.get()).toBe('secret')
})
