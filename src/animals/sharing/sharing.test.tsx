import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { Alert, navigate, type ScreenName } from '~/packages/navigation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { InvitationReceivedScreen } from './invitation-received-screen'
import { getPetParentsSectionProps, sortPetParents } from './pet-parents'

beforeAll(() => i18n.changeLanguage('en_GB'))

const ada = { id: 1, name: 'Ada' }
const bo = { id: 2, name: 'Bo' }
const cleo = { id: 3, name: 'Cleo' }

test.each([
  ['its owner, who shares it with nobody', ada, { isAuthenticatedUserAnimalOwner: true }, ['Ada'], true],
  [
    'its owner, who shares it with two',
    ada,
    { isAuthenticatedUserAnimalOwner: true, isSharedWith: [bo, cleo] },
    ['Ada', 'Bo', 'Cleo'],
    true,
  ],
  [
    'somebody it is shared with',
    cleo,
    { isAuthenticatedUserAnimalOwner: false, isSharedWith: [bo, cleo], isSharedBy: ada },
    ['Cleo', 'Bo', 'Ada'],
    false,
  ],
])('the parents of a pet, as seen by %s', (_name, currentUser, animal, names, canManage) => {
  const { parents, onPress } = getPetParentsSectionProps({ animal: createMockAnimal(animal), currentUser })
  expect(sortPetParents({ parents, currentUserId: currentUser.id })?.map(({ name }) => name)).toEqual(names)
  expect(onPress !== undefined).toBe(canManage)
})

const LOOK_UP = 'GET /api/v2/animals/shared/invite/AB12'
const ACCEPT = 'POST /api/v2/animals/shared/invite/AB12/accept'
const invitation = {
  user: { firstName: 'Ada', lastName: 'Berg' },
  animal: { name: 'Bella', animalType: { key: 'cat' } },
}

const openInvitation = (answers: Record<string, unknown>) => {
  jest.spyOn(console, 'warn').mockImplementation()
  fakeService(answers)
  const component = () => null
  openScreens(
    [
      { name: 'TabNavigator', component },
      { name: 'InvitationReceivedScreen', component: InvitationReceivedScreen },
      { name: 'Alert', component: Alert },
      ...plainScreens('EditAccountScreen'),
    ],
    [{ name: 'InvitationReceivedScreen' satisfies ScreenName, params: { countryCode: 'uk', inviteCode: 'AB12' } }],
    createServiceStore(),
  )
}

test.each([
  ['the service does not know', 404, 'GotItButton'],
  ['has no pet any more', { data: null }, 'GotItButton'],
  ['could not be looked up', 500, 'LeaveInvitationButton'],
])('an invitation that %s lets the owner go on', async (_name, answer, button) => {
  openInvitation({ [LOOK_UP]: answer })
  fireEvent.click(await screen.findByTestId(button))
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
})

test('a refused acceptance can be tried again, and only success leads on', async () => {
  const answers: Record<string, unknown> = { [LOOK_UP]: { data: invitation }, [ACCEPT]: 422 }
  openInvitation(answers)
  fireEvent.click(await screen.findByTestId('AcceptInvitationButton'))
  await waitFor(() => expect(openRoutes()).toEqual(['InvitationReceivedScreen', 'Alert']))

  answers[ACCEPT] = { data: null }
  fireEvent.click(await screen.findByTestId('AcceptInvitationButton'))
  expect(await screen.findByText('You now have access to Bella')).toBeTruthy()
  expect(openRoutes()).toEqual(['TabNavigator', 'Alert'])
})

test('an invitation that was accepted, though nobody heard of it, is no dead end', async () => {
  const answers: Record<string, unknown> = { [LOOK_UP]: { data: invitation }, [ACCEPT]: 0 }
  openInvitation(answers)
  fireEvent.click(await screen.findByTestId('AcceptInvitationButton'))
  await screen.findByTestId('LoadingSpinner')
  await screen.findByTestId('AcceptInvitationButton')

  const bella = createMockAnimal({ name: 'Bella', isAuthenticatedUserAnimalOwner: false })
  Object.assign(answers, { [LOOK_UP]: 404, [ACCEPT]: 404, 'GET /api/v2/animals': { data: [bella] } })
  fireEvent.click(screen.getByTestId('AcceptInvitationButton'))
  expect(await screen.findByText('You now have access to Bella')).toBeTruthy()
})

test('an invitation that somebody else has used meanwhile is called expired', async () => {
  const answers: Record<string, unknown> = { [LOOK_UP]: { data: invitation }, 'GET /api/v2/animals': { data: [] } }
  openInvitation(answers)
  const accept = await screen.findByTestId('AcceptInvitationButton')
  Object.assign(answers, { [LOOK_UP]: 404, [ACCEPT]: 404 })
  fireEvent.click(accept)
  expect(await screen.findByTestId('GotItButton')).toBeTruthy()
})

test('a late acceptance leads nobody away from what they have opened since', async () => {
  let accept = () => {}
  const accepted = new Promise<void>(resolve => (accept = resolve))
  openInvitation({ [LOOK_UP]: { data: invitation }, [ACCEPT]: accepted })
  fireEvent.click(await screen.findByTestId('AcceptInvitationButton'))
  act(() => navigate('EditAccountScreen'))
  accept()
  expect(await screen.findByText('You now have access to Bella')).toBeTruthy()
  expect(openRoutes()).toEqual(['EditAccountScreen', 'Alert'])
})
