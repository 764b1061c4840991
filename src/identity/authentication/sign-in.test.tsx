/*
 * Runs useHandleTokenReceived against a faked service and checks where the owner ends up, which
 * requests go out and what analytics records. Most cases go through signIn, which sets the
 * device's sensor and permission, opens the hook with a waiting link, hands it a token and returns
 * the open routes. The last test drives the hook itself, because it needs to look in between the
 * steps.
 */
import { biometrics } from '~/packages/platform/biometrics'
import { permissions } from '~/packages/platform/permissions'
import { userToken } from '~/packages/service-access'
import { fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { storage } from '~/packages/storage'
import { setPreselectedPartnerId } from '../onboarding/onboarding-flow-slice'
import { knownOwner, openRoutes, openWith } from '../sign-in-fixture'
import { useIsAuthenticated } from '../signed-in/use-is-authenticated'
import { useHandleTokenReceived } from './use-handle-token-received'

/**
 * Decoding reads only the middle part and checks no signature, so the other two parts may be any
 * text.
 */
const tokenWith = (claims: object) => `head.${btoa(JSON.stringify(claims))}.signature`

/**
 * The places besides TabNavigator where the cases below expect a sign-in to lead.
 */
const screens = [
  'AccountCompletionScreen',
  'AddMembershipSelectedOrganizationScreen',
  'EnableBiometricsScreen',
  'InvitationReceivedScreen',
  'PrePermissionsScreen',
  'SetPermissions',
]

interface Circumstances {
  isSignUp?: boolean
  token?: string
  deeplinkRedirect?: string
  partnerId?: number
  hasSensor?: boolean
  isPushAllowed?: boolean
}

/** The hosted page tells a token; gives the screens that are open afterwards. */
const signIn = async ({
  isSignUp = false,
  token = tokenWith({ loginMethod: 'password' }),
  deeplinkRedirect,
  partnerId,
  hasSensor = false,
  isPushAllowed = true,
}: Circumstances = {}) => {
  jest.spyOn(biometrics, 'isSensorAvailable').mockResolvedValue({ available: hasSensor })
  jest.spyOn(permissions, 'check').mockResolvedValue(isPushAllowed ? 'granted' : 'denied')
  const { store, run } = openWith(useHandleTokenReceived, { params: { deeplinkRedirect }, others: screens })
  // Has a run of its own before the token: the hook takes the partner from its render, so
  // handleTokenReceived must come from a render that already knows it.
  if (partnerId) await run(() => Promise.resolve(store.dispatch(setPreselectedPartnerId(partnerId))))
  await run(({ handleTokenReceived }) => handleTokenReceived({ token, isSignUp }))
  return openRoutes()
}

beforeEach(async () => {
  await userToken.reset()
  storage.clearAll()
  // The analytics test takes the first login_complete it finds, which without this could be one
  // from an earlier test.
  globalThis.developmentRecord = undefined
  jest.spyOn(console, 'warn').mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

const nextAppointment = { 'GET /api/v2/appointments': { data: [{ id: 1 }] } }
const nameless = { 'GET /api/v2/user': { data: { ...mockUser.USER, firstName: '', lastName: '' } } }
const invitation = { deeplinkRedirect: 'https://www.quilmar.example/se/invitecode/AB12' }

// A waiting link goes before the organisation, except after a sign-up. With partner 5 and the
// invitation, a sign-in opens InvitationReceivedScreen over TabNavigator, while a sign-up follows
// the ordinary next step to AccountCompletionScreen.
test.each<[string, Circumstances, Answers, string[]]>([
  ['a sign-in', {}, {}, ['TabNavigator']],
  ['a sign-in without names', {}, nameless, ['AccountCompletionScreen']],
  ['a sign-in before an appointment', {}, nextAppointment, ['SetPermissions']],
  ['the same without push messages', { isPushAllowed: false }, nextAppointment, ['PrePermissionsScreen']],
  ['a sign-up', { isSignUp: true, isPushAllowed: false }, nameless, ['AccountCompletionScreen']],
  ['a device with a sensor', { hasSensor: true }, nameless, ['EnableBiometricsScreen']],
  ['an organisation', { partnerId: 5 }, {}, ['AddMembershipSelectedOrganizationScreen']],
  ['an organisation and a sign-up', { partnerId: 5, isSignUp: true, ...invitation }, {}, ['AccountCompletionScreen']],
  ['an invitation', { partnerId: 5, ...invitation }, {}, ['TabNavigator', 'InvitationReceivedScreen']],
  ['an invitation without names', invitation, nameless, ['TabNavigator', 'AccountCompletionScreen']],
  ['a link of somebody else', { deeplinkRedirect: 'https://quilmar.evil.example/home' }, {}, ['TabNavigator']],
])('%s leads on', async (_name, circumstances, answers, routes) => {
  // The answers of the case come last, so they replace those of knownOwner for the same request.
  fakeService({ ...knownOwner, ...answers })
  expect(await signIn(circumstances)).toEqual(routes)
})

// The order differs on purpose of the flow: a sign-in is announced before the languages are
// matched, a sign-up after. The PUT follows the GET because the profile brings no language here.
test.each([
  [
    'in',
    'TabNavigator',
    ['GET /api/v2/user', 'POST /api/v2/auth/post-auth', 'GET /identity/user/profile', 'PUT /identity/user/profile'],
  ],
  [
    'up',
    'AccountCompletionScreen',
    ['GET /api/v2/user', 'GET /identity/user/profile', 'PUT /identity/user/profile', 'POST /api/v2/auth/post-register'],
  ],
])('who signs %s is announced to the service, which may fail at that', async (way, route, expected) => {
  const requests = fakeService({
    ...knownOwner,
    'POST /api/v2/auth/post-auth': 500,
    'POST /api/v2/auth/post-register': 500,
  })
  expect(await signIn({ isSignUp: way === 'up' })).toEqual([route])
  const sent = requests.map(({ method, url }) => `${method} ${new URL(url).pathname}`)
  // Only the first four count, since finding the next screen may send further requests.
  expect(sent.slice(0, 4)).toEqual(expected)
})

// The provider behind "assently" is passed on as it is, and a method that getAuthMethod has no
// case for gives an empty text, not an error.
test.each([
  [{ loginMethod: 'password' }, 'email'],
  [{ loginMethod: 'phone' }, 'phone_number'],
  [{ loginMethod: 'assently', assentlyProvider: 'mitid' }, 'mitid'],
  [{ loginMethod: 'magic' }, ''],
])('the token %j counts as a sign-in by "%s"', async (claims, method) => {
  fakeService(knownOwner)
  await signIn({ token: tokenWith(claims) })
  const events = globalThis.developmentRecord?.appAnalytics
  expect(events?.find(({ name }) => name === 'login_complete')?.properties).toMatchObject({ login_method: method })
})

test('a token that cannot be read is neither stored nor sent, and the owner is told', async () => {
  const requests = fakeService(knownOwner)
  expect(await signIn({ token: 'head.nonsense.signature' })).toEqual(['Opened', 'ServerUnreachableDialog'])
  expect(await userToken.get()).toBe(false)
  expect(requests).toEqual([])
})

test('a service that is silent about all but the account keeps nobody waiting for long', async () => {
  // All requests but the one for the user stay pending for ever, so only the time budgets can end
  // the waiting.
  fakeService({ '*': new Promise(() => {}), 'GET /api/v2/user': knownOwner['GET /api/v2/user'] })
  jest.useFakeTimers()
  // Not awaited yet: it can't finish until the faked clock is moved on.
  const signedIn = signIn()
  // Enough only because the side requests share one budget of 10,000 ms. With a budget each, the
  // announcement and the language alone would take 20,000 ms.
  await jest.advanceTimersByTimeAsync(10_500)
  jest.useRealTimers()
  expect(openRoutes()).toEqual(['TabNavigator'])
  await signedIn
})

test('who loses the network right after signing up goes on without a password, and the service learns of them', async () => {
  // The object is kept and altered between the steps, which is how the network comes back for one
  // request at a time.
  const answers: Answers = { ...knownOwner, 'GET /api/v2/user': 0, 'POST /api/v2/auth/post-register': 0 }
  const requests = fakeService(answers)
  const announced = () => requests.filter(({ url }) => url.endsWith('post-register')).length
  jest.spyOn(biometrics, 'isSensorAvailable').mockResolvedValue({ available: false })
  const { run } = openWith(() => ({ ...useHandleTokenReceived(), start: useIsAuthenticated() }), { others: screens })

  await run(({ handleTokenReceived }) => handleTokenReceived({ token: tokenWith({}), isSignUp: true }))
  await run(({ isInterrupted }) => Promise.resolve(expect(isInterrupted).toBe(true)))
  expect(openRoutes()).toEqual(['Opened'])

  answers['GET /api/v2/user'] = knownOwner['GET /api/v2/user']
  // No token is passed again: that this is a sign-up comes from the store, where keepToken put it.
  await run(({ goOn }) => goOn())
  expect(openRoutes()).toEqual(['AccountCompletionScreen'])
  // The first attempt stopped at the user request and announced nothing. This one did announce,
  // but in vain, so the note of the unfinished sign-up stays.
  expect(announced()).toBe(1)

  answers['POST /api/v2/auth/post-register'] = {}
  await run(({ start }) => start())
  // The second start adds no request, because the first one reached the service and the note is
  // gone.
  await run(({ start }) => start())
  expect(announced()).toBe(2)
})
