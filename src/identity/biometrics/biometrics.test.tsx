import { biometrics } from '~/packages/platform/biometrics'
import { userToken } from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { anOwner, fakeService, openWith, type Answers } from '../sign-in-fixture'
import { useIsAuthenticated } from '../signed-in/use-is-authenticated'
import { useBiometrics } from './use-biometrics'

/** A device whose owner answers each prompt in the same way. */
const fakeDevice = (confirms = true) => {
  let key = ''
  jest.spyOn(biometrics, 'isSensorAvailable').mockResolvedValue({ available: true })
  jest.spyOn(biometrics, 'doKeysExist').mockImplementation(() => Promise.resolve(key !== ''))
  jest.spyOn(biometrics, 'createKeys').mockImplementation(() => Promise.resolve((key = 'key')))
  jest.spyOn(biometrics, 'deleteKeys').mockImplementation(() => Promise.resolve((key = '') === ''))
  jest.spyOn(biometrics, 'prompt').mockResolvedValue({ success: confirms })
  jest.spyOn(biometrics, 'sign').mockResolvedValue({ success: true, signature: 'signed' })
}

beforeEach(async () => {
  storage.clearAll()
  storage.set('user-uuid', 'owner-7')
  await userToken.set('expired')
  jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

test.each<[string, boolean, Answers, boolean]>([
  ['is set up', true, {}, true],
  ['is not set up when the owner cancels', false, {}, false],
  ['is not set up when the service refuses the key', true, { 'PUT /identity/biometric-auth': 422 }, false],
])('biometric sign-in %s', async (_name, confirms, answers, isEnabled) => {
  fakeDevice(confirms)
  fakeService(answers)
  const { run } = openWith(useBiometrics)
  await run(async ({ setupBiometrics, isBiometricsEnabled }) => {
    expect(await setupBiometrics()).toBe(isEnabled)
    expect(await isBiometricsEnabled()).toBe(isEnabled)
  })
})

const onlyNewToken = (token: string) => (token === 'Bearer new' ? { data: anOwner } : 401)

test.each<[string, { isCancelled?: boolean; answers?: Answers }, string, boolean]>([
  ['gives way to a new one', {}, 'new', true],
  ['stays when the owner cancels', { isCancelled: true }, 'expired', false],
  ['stays when no new one comes', { answers: { 'POST /identity/biometric-auth/login': {} } }, 'expired', false],
  ['may still be good without a network', { answers: { 'GET /api/v2/user': 0 } }, 'expired', true],
])('a token that has expired %s', async (_name, { isCancelled, answers }, token, staysSetUp) => {
  fakeDevice()
  fakeService({
    'GET /api/v2/user': onlyNewToken,
    'POST /identity/biometric-auth/login': { quilmarToken: 'new' },
    ...answers,
  })
  const { run } = openWith(() => ({ ...useBiometrics(), isAuthenticated: useIsAuthenticated() }))
  await run(({ setupBiometrics }) => setupBiometrics())
  if (isCancelled) jest.spyOn(biometrics, 'sign').mockResolvedValue({ success: false, isCancelled })

  await run(async ({ isAuthenticated, isBiometricsEnabled }) => {
    expect(await isAuthenticated()).toEqual(token === 'new' && anOwner)
    expect(await userToken.get()).toBe(token)
    expect(await isBiometricsEnabled()).toBe(staysSetUp)
  })
})
