/*
 * Runs the test-user screen against a faked service and checks the request, the stored token, the
 * selected market and the open routes. Each test starts with open, which puts the screen above
 * WelcomeScreen and gives the service a single canned answer. Storage and the alert's dialog
 * element outlive a test, so they are cleared after each one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { _getSelectedCountry } from '~/packages/service-access'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import { MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY, storage } from '~/packages/storage'
import { identityReducers } from '~/src/identity'
import { DeveloperMenuRoutes } from '../developer-menu-routes'

const name = 'DeveloperMenuGenerateTestUsers'

/**
 * Signed out is the default. Passing {} replaces that whole default object, so isLoggedIn is
 * undefined, which the screen takes for signed in.
 */
const open = async (answer: unknown, { isLoggedIn }: { isLoggedIn?: boolean } = { isLoggedIn: false }) => {
  const requests = fakeService({ '*': answer })
  const store = createServiceStore(identityReducers)
  openScreens(
    [...plainScreens('TabNavigator', 'WelcomeScreen'), ...DeveloperMenuRoutes],
    ['WelcomeScreen', { name, params: { isLoggedIn } }],
    store,
  )
  await screen.findByTestId('GenerateDETestUserButton')
  // Lets waiting promise callbacks run inside act, so that their state updates are done before the
  // test presses anything.
  await act(() => Promise.resolve())
  return { requests, marketId: () => _getSelectedCountry(store.getState())?.id }
}
const press = (testID: string) => fireEvent.click(screen.getByTestId(testID))
const alertText = async () => (await screen.findByRole('alertdialog')).textContent
const storedToken = () => storage.getString(MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY)

afterEach(() => {
  jest.restoreAllMocks()
  storage.clearAll()
  document.querySelector('dialog')?.remove()
})

// 276 is the id behind the DE button. The typed 578 has to win over it both in the request and as
// the selected market.
test.each([
  ['the market that was pressed', undefined, 276],
  ['the one that was typed', '578', 578],
])('whoever is signed out becomes the new user, in %s', async (_name, typed, countryId) => {
  const { requests, marketId } = await open({ token: 'new' })
  if (typed) fireEvent.change(screen.getByTestId('country_id'), { target: { value: typed } })
  press('GenerateDETestUserButton')
  await waitFor(() => expect(openRoutes()).toEqual(['TabNavigator']))
  expect([storedToken(), marketId()]).toEqual(['new', countryId])
  // A typed id travels as the string '578', the pressed market's as the number 276.
  expect(await requests[0]?.json()).toEqual({ country_id: typed ?? countryId, language: 'en_GB' })
})

test('whoever is signed in stays, and is told', async () => {
  await open({ token: 'new' }, {})
  press('GenerateDETestUserButton')
  expect(await alertText()).toMatch('User token generated and set')
  expect(openRoutes()).toEqual(['WelcomeScreen', name])
  expect(storedToken()).toBe('new')
})

// The first two answers fail the token check, and the web page fails when its body is read as
// JSON.
test.each([
  ['no token', {}],
  ['an empty token', { token: ' ' }],
  ['a web page', new Response('<html>')],
  ['nothing', 0],
])('an answer with %s changes nothing, in both modes', async (_name, answer) => {
  await open(answer)
  // Both passes share one mounted screen, first the plain endpoint and then the E2E one. The
  // dialog is removed in between, or the second pass could succeed on the first one's alert.
  for (const isE2E of [false, true]) {
    if (isE2E) fireEvent.click(screen.getByRole('switch', { name: /E2E/ }))
    press('GenerateDETestUserButton')
    // The dot at the end demands a reason after the colon, so the bare refusal message would not
    // match. The s flag lets the dots span line breaks.
    expect(await alertText()).toMatch(/^.*Error.*Failed to generate test user: ./s)
    document.querySelector('dialog')?.remove()
  }
  expect(storedToken()).toBeUndefined()
  expect(openRoutes()).toEqual(['WelcomeScreen', name])
})

// The first click lands on a disabled switch and changes nothing. Once E2E is on, the newcomer
// switch can follow, and turning it off at the end takes both down.
test('an owner who is still to be onboarded is only to be had with the generated ones', async () => {
  const { requests } = await open({ token: 'new' }, {})
  const [withData, withoutData] = screen.getAllByRole('switch') as [HTMLElement, HTMLElement]
  const areOn = () => [withData, withoutData].map(one => one.getAttribute('aria-checked'))
  fireEvent.click(withoutData)
  expect(areOn()).toEqual(['false', 'false'])
  fireEvent.click(withData)
  fireEvent.click(withoutData)
  press('GenerateUKTestUserButton')
  await alertText()
  // 826 is the UK's id. The pattern leaves no room for animalsInsuredBy between language and
  // onboarded, and wants the 36 characters of the identifier in upper case.
  expect(requests[0]?.url).toMatch(
    /\/e2e\/prepare\?countryId=826&uniqueIdentifier=[\dA-F-]{36}&language=en_GB&onboarded=false$/,
  )
  fireEvent.click(withoutData)
  expect(areOn()).toEqual(['false', 'false'])
})
