import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { ENVIRONMENTS, setEnvironment } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { userToken } from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { PhoneScreen } from '~/packages/ui-kit/fixtures'
import { EnvironmentDialog } from './environment-dialog'

/** What the device holds when the application restarts. */
const watchRestart = () => {
  const restarts: object[] = []
  jest.spyOn(location, 'reload').mockImplementation(() => void restarts.push({ ...localStorage }))
  return restarts
}

const typeAndPress = async (word: string) => {
  fireEvent.change(screen.getByTestId('TestEnvironmentInput'), { target: { value: word } })
  await act(() => Promise.resolve()) // a button that was just enabled takes no press yet
  fireEvent.click(screen.getByTestId('TestEnvironmentDialogPrimaryAction'))
  await act(() => Promise.resolve())
}

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(async () => {
  localStorage.clear()
  setEnvironment(ENVIRONMENTS.PRODUCTION)
  await userToken.set('token of an owner')
  storage.set('draft', 'vomits since midnight')
  render(<EnvironmentDialog visible closeDialog={() => {}} />, { wrapper: PhoneScreen })
  await screen.findByTestId('TestEnvironmentInput')
})
afterEach(() => jest.restoreAllMocks())

test('the other environment learns nothing of an owner, and starts once the word is typed exactly', async () => {
  const restarts = watchRestart()
  for (const wrong of ['bramble', 'BRAMBLE ']) await typeAndPress(wrong)
  expect(restarts).toEqual([])
  await typeAndPress('BRAMBLE')
  await waitFor(() => expect(restarts).toEqual([{ 'device:environment': 'sandbox' }]))
})

test('a token that cannot be removed keeps the environment, and the tester is told', async () => {
  const restarts = watchRestart()
  jest.spyOn(console, 'error').mockImplementation() // the report
  jest.spyOn(userToken, 'reset').mockRejectedValue(new Error('locked'))
  await typeAndPress('BRAMBLE')
  expect(await screen.findByRole('alertdialog')).toBeTruthy()
  expect(restarts).toEqual([])
  expect(localStorage['device:environment']).toBe('production')
})
