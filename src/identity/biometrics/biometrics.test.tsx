/*
 * Runs the biometric hooks against a fake device and a fake service. The first table covers the
 * set-up, the second what becomes of an expired token when the owner's finger is asked for, and
 * the last test a token whose user could not be loaded. The hooks share real storage and a real
 * token store, so both are put into a known state before each test.
 */
import { biometrics } from '~/packages/platform/biometrics'
import { userToken } from '~/packages/service-access'
import { fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { storage } from '~/packages/storage'
import { useHandleTokenReceived } from '../authentication/use-handle-token-received'
import { openWith } from '../sign-in-fixture'
import { useIsAuthenticated } from '../signed-in/use-is-authenticated'
import { useBiometrics } from './use-biometrics'

/** A device whose owner answers each prompt in the same way. */
const fakeDevice = (confirms = true) => {
  // The mocks for the key share this variable: after createKeys doKeysExist answers true, until
  // deleteKeys clears it.
  let key = ''
  jest.spyOn(biometrics, 'isSensorAvailable').mockResolvedValue({ available: true })
  jest.spyOn(biometrics, 'doKeysExist').mockImplementation(() => Promise.resolve(key !== ''))
  jest.spyOn(biometrics, 'createKeys').mockImplementation(() => Promise.resolve((key = 'key')))
  // Resolves to true as well as clearing the key, since removeBiometrics leaves its flags alone
  // when the device answers false.
  jest.spyOn(biometrics, 'deleteKeys').mockImplementation(() => Promise.resolve((key = '') === ''))
  jest.spyOn(biometrics, 'prompt').mockResolvedValue({ success: confirms })
  jest.spyOn(biometrics, 'sign').mockResolvedValue({ success: true, signature: 'signed' })
}

beforeEach(async () => {
  storage.clearAll()
  // The biometric login gives up before it asks for a signature when no user uuid is persisted.
  storage.set('user-uuid', mockUser.USER.uuid)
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
    // After a cancelled prompt the isSetUp flag is still true; the answer is false because no key
    // was made. After the 422 the key was made and deleted again.
    expect(await isBiometricsEnabled()).toBe(isEnabled)
  })
})

const login = 'POST /identity/biometric-auth/login'
/**
 * Refuses the expired token with 401, so the user is loaded only once the login has stored the new
 * one.
 */
const onlyNewToken = ({ headers }: Request) =>
  headers.get('Authorization') === 'Bearer new' ? { data: mockUser.USER } : 401

// The last two columns are the token that remains and whether the set-up outlives the attempt.
// Only the cancelled signature and the 422 end it. An answer without a token, a 503 or a lost
// network leaves the key in place for the next try.
test.each<[string, { isCancelled?: boolean; answers?: Answers }, string, boolean]>([
  ['gives way to a new one', {}, 'new', true],
  ['stays when the owner cancels', { isCancelled: true }, 'expired', false],
  ['stays when the service refuses the signature', { answers: { [login]: 422 } }, 'expired', false],
  ['stays when no new one comes', { answers: { [login]: {} } }, 'expired', true],
  ['stays when the identity service fails', { answers: { [login]: 503 } }, 'expired', true],
  ['stays when the network is lost on the way', { answers: { [login]: 0 } }, 'expired', true],
  ['may still be good without a network', { answers: { 'GET /api/v2/user': 0 } }, 'expired', true],
  ['may still be good when the service fails', { answers: { 'GET /api/v2/user': 500 } }, 'expired', true],
])('a token that has expired %s', async (_name, { isCancelled, answers }, token, staysSetUp) => {
  fakeDevice()
  fakeService({
    'GET /api/v2/user': onlyNewToken,
    [login]: { quilmarToken: 'new' },
    ...answers,
  })
  const { run } = openWith(() => ({ ...useBiometrics(), isAuthenticated: useIsAuthenticated() }))
  await run(({ setupBiometrics }) => setupBiometrics())
  if (isCancelled) jest.spyOn(biometrics, 'sign').mockResolvedValue({ success: false, isCancelled })

  await run(async ({ isAuthenticated, isBiometricsEnabled }) => {
    // The expected value is the user in the first row and false in the others.
    expect(await isAuthenticated()).toEqual(token === 'new' && mockUser.USER)
    expect(await userToken.get()).toBe(token)
    expect(await isBiometricsEnabled()).toBe(staysSetUp)
  })
})

test('a finger opens no account while it is unknown whose token stands there', async () => {
  fakeDevice()
  // Kept in a variable because the answer for the user changes halfway through the test.
  const answers: Answers = { 'GET /api/v2/user': 0, [login]: { quilmarToken: 'former' } }
  const requests = fakeService(answers)
  const { run } = openWith(() => ({
    ...useBiometrics(),
    ...useHandleTokenReceived(),
    isAuthenticated: useIsAuthenticated(),
  }))
  await run(({ setupBiometrics }) => setupBiometrics())
  // The middle part decodes to an empty object, so the token itself names no user.
  const token = `head.${btoa('{}')}.signature`
  await run(({ handleTokenReceived }) => handleTokenReceived({ token, isSignUp: false }))

  answers['GET /api/v2/user'] = 401
  await run(async ({ isAuthenticated }) => expect(await isAuthenticated()).toBe(false))
  // Finding 'former' here would mean that the login had put another account's token in place of
  // the one just received.
  expect(await userToken.get()).toBe(token)
  expect(requests.map(({ url }) => new URL(url).pathname)).not.toContain(login.split(' ')[1])
})
