/*
 * Runs the account completion hook against a faked service and compares the routes that are open
 * afterwards. The cases cover where a save leads, a save that ends after the owner has left, and a
 * name that must not be sent.
 */
import { navigationRef } from '~/packages/navigation'
import { fakeService, type Answers } from '~/packages/service-access/fixtures'
import { knownOwner, openRoutes, openWith } from '../sign-in-fixture'
import { useAccountCompletion } from './use-account-completion'

const others = ['PrePermissionsScreen', 'InvitationReceivedScreen']

const names = (firstName: string, lastName: string) => () => useAccountCompletion({ firstName, lastName })

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test.each<[string, object, Answers, string[]]>([
  ['in the onboarding', {}, {}, ['Opened', 'PrePermissionsScreen']],
  ['with an invitation', { inviteDetails: { inviteCode: 'AB12' } }, {}, ['Opened', 'InvitationReceivedScreen']],
  ['with a failing service', {}, { 'PUT /api/v2/user': 503 }, ['Opened']],
])('names lead on %s', async (_name, params, answers, routes) => {
  fakeService({ ...knownOwner, 'PUT /api/v2/user': { data: {} }, ...answers })
  const { run } = openWith(names('Ada ', ' Berg'), { params, others })
  await run(({ submit }) => submit())
  // A failed save returns before the hook leaves, so the 503 case still has its single route.
  expect(openRoutes()).toEqual(routes)
})

test('names that are saved late lead nobody away who has gone back', async () => {
  // The promise below puts its `resolve` in here, so the test decides when the service answers.
  let answer = (_answer: unknown) => {}
  fakeService({ ...knownOwner, 'PUT /api/v2/user': new Promise(resolve => (answer = resolve)) })
  const { run } = openWith(names('Ada', 'Berg'), { params: { editMode: true }, others: ['EditAccountScreen'] })
  await run(async ({ submit }) => {
    // Not awaited yet: the save must still be under way when the routes are replaced.
    const saving = submit()
    navigationRef.resetRoot({ index: 1, routes: [{ name: 'TabNavigator' }, { name: 'EditAccountScreen' }] })
    answer({ data: {} })
    await saving
  })
  // In edit mode a finished save goes back one screen. Without the hook's `isOpen` check that
  // would close `EditAccountScreen` too.
  expect(openRoutes()).toEqual(['TabNavigator', 'EditAccountScreen'])
})

test('a name of blanks is not sent', async () => {
  const requests = fakeService(knownOwner)
  const { run } = openWith(names('  ', 'Berg'), { others })
  await run(async ({ submit, control }) => {
    await submit()
    expect(control.getFieldState('firstName').error?.message).toBe('First name is required')
  })
  expect(requests.map(({ method }) => method)).not.toContain('PUT')
})
