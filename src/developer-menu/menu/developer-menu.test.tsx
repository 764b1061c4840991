/*
 * Tests the rows through the real menu, opened in a navigator above the tabs, with a store and a
 * fake service behind it. `open` takes the answers a test needs and returns the recorded requests,
 * `press` finds a row by its title, and `alertText` waits for the resulting alert. Tokens, storage
 * and the alert outlive a test, so they are cleared after each one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { animalsApi, userToken } from '~/packages/service-access'
import { createMockAnimal, createServiceStore, fakeService, type Answers } from '~/packages/service-access/fixtures'
import { storage } from '~/packages/storage'
import { DeveloperMenuRoutes } from '../developer-menu-routes'

/**
 * A test's answers can replace the empty list of pets, but not "*", which is spread over last.
 */
const open = async (answers: Answers = {}) => {
  const store = createServiceStore()
  const requests = fakeService({ 'GET /api/v2/animals': { data: [] }, ...answers, '*': {} })
  openScreens(
    [...plainScreens('TabNavigator', 'HealthyPetQuestionsScreen'), ...DeveloperMenuRoutes],
    ['TabNavigator', 'DeveloperMenu'],
    store,
  )
  await screen.findByTestId('SeedAvailabilityEU')
  // The healthy pet row acts on the loaded list, so a press before the pets have arrived would
  // test the wrong case.
  await waitFor(() => expect(animalsApi.endpoints.getAnimalList.select()(store.getState()).isLoading).toBe(false))
  await act(() => Promise.resolve())
  return requests
}
const press = (text: RegExp) => fireEvent.click(screen.getByText(text))
const alertText = async () => (await screen.findByRole('alertdialog')).textContent

// An alert left in the document would be found by the next test in place of its own.
afterEach(async () => {
  jest.restoreAllMocks()
  document.querySelector('dialog')?.remove()
  storage.clearAll()
  await userToken.reset()
})

const seed = 'GET /api/v2/developer/seed-availability'

// Only 200 counts as done: 204 ends in the error alert too, although HTTP calls it a success.
test.each([
  [200, 'Seed availability EU done'],
  [204, 'Make sure you are logged in with a user in the correct region (EU/US/Sweden)'],
  [0, 'Failed to send seed availability EU request'],
])('times that are asked for and answered with %s end in an alert', async (status, text) => {
  await userToken.set('mine')
  // A 204 response may not have a body, so it is built here with `null`.
  const requests = await open({ [seed]: status === 204 ? new Response(null, { status }) : status })
  press(/Seed availability EU/)
  expect(await alertText()).toContain(text)
  expect(requests.find(({ url }) => url.endsWith('seed-availability'))?.headers.get('Authorization')).toBe(
    'Bearer mine',
  )
})

test('without a user times are asked for without a token', async () => {
  const requests = await open({ [seed]: 401 })
  press(/Seed availability CA/)
  expect(await alertText()).toContain('Failed to send seed availability CA request')
  expect(requests.find(({ url }) => url.endsWith('seed-availability'))?.headers.has('Authorization')).toBe(false)
})

// The first letter after the last dot changes, here "A" to "B"; everything before that dot stays
// as it was.
test('an invalidated token has another signature, and the same claims', async () => {
  await userToken.set('head.claims.Abc')
  await open()
  press(/Invalidate user token/)
  await alertText()
  expect(storage.getString('MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY')).toBe('head.claims.Bbc')
})

// Without a dialog the optional chain gives `undefined`, which is what the second case expects as
// its alert.
test.each([
  ['without a pet', [], 'No animals found', 'DeveloperMenu'],
  ['with one', [createMockAnimal({ id: 7 })], undefined, 'HealthyPetQuestionsScreen'],
])('the questions about a healthy pet, %s', async (_name, data, alert, screenName) => {
  await open({ 'GET /api/v2/animals': { data } })
  press(/Start healthy pet flow/)
  expect(openRoutes()?.at(-1)).toBe(screenName)
  expect(screen.queryByRole('alertdialog')?.ariaLabel).toBe(alert)
})

// The file is named with "en_UK", while the message names the language "en_GB".
test('a text file that cannot be fetched is told', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  await open({ 'GET /texts/quilmar_en_UK.json': 404 })
  press(/Force fetch translations/)
  expect(await alertText()).toContain('"No text file for en_GB: status 404"')
})
