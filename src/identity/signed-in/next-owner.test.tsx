import { biometrics } from '~/packages/platform/biometrics'
import { getIsSignUp, getPersistedUserUUID, userToken } from '~/packages/service-access'
import { fakeService, mockUser } from '~/packages/service-access/fixtures'
import { asyncStore, storage } from '~/packages/storage'
import { useHandleTokenReceived } from '../authentication/use-handle-token-received'
import { getPreselectedPartnerId, setPreselectedPartnerId } from '../onboarding/onboarding-flow-slice'
import { knownOwner, openRoutes, openWith } from '../sign-in-fixture'

const token = `head.${btoa(JSON.stringify({ loginMethod: 'password' }))}.signature`

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())

test('who signs in after an owner who never signed out finds nothing of theirs', async () => {
  fakeService(knownOwner)
  jest.spyOn(biometrics, 'isSensorAvailable').mockResolvedValue({ available: false })
  const { store, run } = openWith(useHandleTokenReceived, { others: ['AccountCompletionScreen'] })
  storage.set('user-uuid', 'former owner')
  storage.set('IS_BIOMETRICS_ENABLED', 'true')
  await asyncStore.setItem('persistedSelectedPetFromPetSelector', '3')
  await run(() => Promise.resolve(store.dispatch(setPreselectedPartnerId(5))))

  await run(({ handleTokenReceived }) => handleTokenReceived({ token, isSignUp: true }))

  expect(openRoutes()).toEqual(['AccountCompletionScreen'])
  expect(getPersistedUserUUID()).toBe(mockUser.USER.uuid)
  expect(storage.getString('IS_BIOMETRICS_ENABLED')).toBeUndefined()
  expect(await asyncStore.getItem('persistedSelectedPetFromPetSelector')).toBeNull()
  // their own sign-in counts
  expect(await userToken.get()).toBe(token)
  expect(getIsSignUp(store.getState())).toBe(true)
  expect(getPreselectedPartnerId(store.getState())).toBe(5)
})
