import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService, mockUser, type Answers } from '~/packages/service-access/fixtures'
import { DeleteAccountButton } from './delete-account-button'

beforeAll(() => i18n.changeLanguage('en_GB'))

const press = async (testID: string) => {
  const button = await screen.findByTestId(testID)
  await act(() => Promise.resolve()) // a button that was just enabled takes no press yet
  fireEvent.click(button)
}

const type = async (text: string) =>
  fireEvent.change(await screen.findByTestId('deleteAccountInput'), { target: { value: text } })

const open = (answer: Answers[string]) => {
  const requests = fakeService({ 'GET /api/v2/user': { data: mockUser }, 'DELETE /api/v2/user': answer })
  openScreens(
    [{ name: 'EditAccountScreen', component: DeleteAccountButton }, ...plainScreens('WelcomeScreen')],
    ['EditAccountScreen'],
    createServiceStore(),
  )
  return () => requests.filter(({ method }) => method === 'DELETE').length
}

test('an account goes once the word is typed exactly, and its owner is signed out', async () => {
  const countDeletions = open({ data: null })
  await press('deleteAccountButton')
  await press('continueButton')
  for (const wrong of ['delete', 'DELETE ']) {
    await type(wrong)
    await press('deleteButton')
  }
  expect(countDeletions()).toBe(0)
  await type('DELETE')
  await press('deleteButton')
  await waitFor(() => expect(openRoutes()).toEqual(['WelcomeScreen']))
})

test.each([
  ['a refusal is explained', 422, true],
  ['a failure is not taken for a refusal', 500, false],
])('%s, and nothing else happens', async (_name, status, isExplained) => {
  open(status)
  await press('deleteAccountButton')
  await press('continueButton')
  await type('DELETE')
  await press('deleteButton')
  await waitFor(() => expect(screen.queryByTestId('deleteAccountDialog')).toBeNull())
  expect(!!screen.queryByTestId('deleteAccountInfoDialog')).toBe(isExplained)
  expect(openRoutes()).toEqual(['EditAccountScreen'])
})
