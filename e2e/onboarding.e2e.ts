import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test as base } from './journey'
import { holdAnswer } from './network'
import { openSignUp, signUp } from './sign-up'

interface Onboarding {
  /** Starts the application for an owner of whom the service knows this much. */
  startAs: (details: object) => Promise<void>
  /** The newest code that was sent to a number. */
  readCode: (phone: string) => Promise<string>
}

const test = base.extend<Onboarding>({
  startAs: async ({ page, request, clinic }, provide) =>
    provide(async details => {
      const answer = await request.post(`${clinic}/owners`, { data: details })
      const { token } = (await answer.json()) as { token: string }
      await page.addInitScript(
        value => localStorage.setItem('owner:MMKV_OVERRIDE_USER_TOKEN_STORAGE_KEY', value),
        token,
      )
      await page.goto('/')
    }),
  readCode: async ({ request, clinic }, provide) =>
    provide(async phone => {
      const answer = await request.get(`${clinic}/messages?to=${encodeURIComponent(phone)}`)
      const [newest] = (await answer.json()) as { code: string }[]
      return newest!.code
    }),
})

/** A number of its own for each journey. */
const newPhone = () => `416555${String(Math.floor(Math.random() * 10_000)).padStart(4, '0')}`

const typeNames = async (page: Page) => {
  await expect(page.getByTestId('FirstNameInput')).toBeFocused()
  await expectAccessible(page.getByTestId('FirstNameInput'))
  await page.keyboard.type('Ada')
  await page.keyboard.press('Enter')
  await page.keyboard.type('Berg')
  await page.keyboard.press('Enter')
}

const closeDialog = (page: Page) => page.getByTestId('TestDialogButtonPrimary').click()

test.describe('wenlo', () => {
  test.use({ edition: 'wenlo', locale: 'en-CA' })

  const street = 'UseUpdateAddressLookupFieldComponent-textInput'
  const suggestions = (page: Page) => page.getByTestId('LookupResultsContainer-UseUpdateAddressLookupResultsComponent')

  test('a new owner gets from the first screen to the tabs', async ({ page, clinicKey, readCode }) => {
    const phone = newPhone()
    await page.goto('/')
    await page.getByTestId('ContinueButton').click()
    await expectAccessible(page.getByTestId('SignupButton'))
    await page.getByTestId('SignupButton').click()
    await signUp(page, `${clinicKey}@example.com`)
    await typeNames(page)

    await page.getByTestId('PhoneNumberInput').fill(`+1 (${phone.slice(0, 3)}) ${phone.slice(3)}`)
    await expectAccessible(page.getByTestId('SendPinButton'))
    await page.getByTestId('SendPinButton').click()
    await expect(page.getByTestId('otp-0')).toBeFocused()
    await expectAccessible(page.getByTestId('otp-0'))
    await page.keyboard.type(await readCode(`+1${phone}`))
    await expect(page.getByTestId('GlobalErrorDialog')).toHaveText(/All good/)
    await expect(page.getByTestId('GlobalErrorDialog')).toHaveCount(0)

    await page.getByTestId(street).pressSequentially('12 rue saint-jean')
    await expectAccessible(suggestions(page))
    await suggestions(page).getByRole('button').click()
    await expect(page.getByTestId('ProvinceSelectBoxValue')).toHaveText('Québec')
    await page.getByTestId('AddressCaptureScreenContinueButton').click()
    await expectAccessible(page.getByTestId('PrePermissionsSkipButton'))
    await page.getByTestId('PrePermissionsSkipButton').click()

    await expectAccessible(page.getByTestId('AddMembershipPromptScreen'))
    await page.getByRole('button', { name: 'Yes' }).click()
    await page.getByTestId('MembershipOrganisationSearchInput-textInput').fill('union')
    await page.getByRole('button', { name: 'Pet Owners’ Union' }).click()
    await page.getByTestId('IdentifierInput').fill('PAWS-4821')
    await page.keyboard.press('Enter')
    await expect(page.getByTestId('AddedMembershipDetailsScreen')).toContainText('20% discount')
    await expectAccessible(page.getByTestId('AddedMembershipDetailsScreen'))
    await page.goBack() // the code is used up
    await page.getByTestId('GotItButton').click()
    await page.getByTestId('SkipButton').click()
    await expectAccessible(page.getByTestId('HomeScreen'))

    await page.reload() // nothing is asked for again
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
  })

  test('a number that cannot exist or is refused is put right in its place', async ({ page, startAs, failOnce }) => {
    await startAs({ countryId: 124 })
    await page.getByTestId('PhoneNumberInput').fill('12345')
    await page.getByTestId('SendPinButton').click()
    await expect(page.getByTestId('PhoneNumberError')).toHaveText('Please provide a valid phone number')

    await failOnce('422', 'POST', '/api/v2/verification/start')
    await page.getByTestId('PhoneNumberInput').fill(newPhone())
    await page.getByTestId('SendPinButton').click()
    await expect(page.getByTestId('PhoneNumberError')).toHaveText('The service does not accept this.')

    await page.getByTestId('SendPinButton').click()
    await expect(page.getByTestId('otp-0')).toBeVisible()
  })

  test('a number that the service takes on trust needs no code', async ({ page, startAs }) => {
    await startAs({ countryId: 124 })
    await page.route('**/phone-number/unverified', route => route.fulfill({ json: { data: {} } }))
    await page.getByTestId('PhoneNumberInput').fill(newPhone())
    await page.getByTestId('SendPinButton').click()
    await expect(page.getByTestId('GlobalErrorDialog')).toHaveText(/All good/)
    await expect(page.getByTestId(street)).toBeVisible()
  })

  test('a wrong code, a lost connection and a late message keep nobody out', async ({
    page,
    startAs,
    failOnce,
    readCode,
  }) => {
    const phone = newPhone()
    await page.clock.install()
    await startAs({ countryId: 124 })
    await page.getByTestId('PhoneNumberInput').fill(phone)
    await page.getByTestId('SendPinButton').click()
    await expect(page.getByTestId('otp-0')).toBeFocused()
    const firstCode = await readCode(`+1${phone}`)
    await page.getByTestId('otp-0').fill(firstCode === '000000' ? '000001' : '000000')
    await expect(page.getByText('Incorrect PIN')).toBeVisible()

    await expect(page.getByTestId('ResendPinButton')).toHaveCount(0)
    await page.clock.fastForward(30_000)
    const secondMessage = page.waitForResponse('**/verification/resend')
    await page.getByTestId('ResendPinButton').click()
    await secondMessage
    await expect(page.getByText(/Resend code in \d+ seconds/)).toBeVisible()

    await failOnce('offline', 'PUT', '/api/v2/user/phone-number/unverified')
    await page.getByTestId('otp-0').click()
    await page.keyboard.type(await readCode(`+1${phone}`))
    await closeDialog(page)
    await page.getByTestId('PinRetryButton').click()
    await expect(page.getByTestId(street)).toBeVisible()

    await page.getByTestId('AddressCaptureHeaderBackButton').click() // back to the number, not to the used code
    await expect(page.getByTestId('PhoneNumberInput')).toHaveValue(phone)
  })

  test('an address is kept while the provinces are asked for again', async ({ page, startAs, failOnce }) => {
    await failOnce('offline', 'GET', '/api/v2/regions')
    await startAs({ countryId: 124, phone: '+14165550100' })
    await closeDialog(page)
    await page.getByTestId(street).fill('7 Elm Lane')
    await page.getByTestId('TownTextInput').fill('Kingston')
    await page.getByTestId('PostalCodeTextInput').fill(' k7l 3n6 ')

    await page.getByRole('button', { name: 'Provinces' }).click()
    await page.getByTestId('ProvincesRetry').click()
    await page.getByTestId('ProvinceOption-ON').click()
    await failOnce('500', 'PUT', '/api/v2/user')
    await page.getByTestId('AddressCaptureScreenContinueButton').click()
    await closeDialog(page)
    await expect(page.getByTestId(street)).toHaveValue('7 Elm Lane')
    await page.getByTestId('AddressCaptureScreenContinueButton').click()
    await expect(page.getByTestId('PrePermissionsTitle')).toBeVisible()
  })

  test('an answer that comes too late changes nothing that was typed meanwhile', async ({ page, startAs }) => {
    await startAs({ countryId: 124, phone: '+14165550100' })
    const firstSuggestions = await holdAnswer(page, '**/places:autocomplete')
    await page.getByTestId(street).pressSequentially('queen')
    await firstSuggestions.asked
    await page.getByTestId(street).fill('elgin')
    await expect(suggestions(page)).toHaveText(/^Elgin Street/)
    await firstSuggestions.give()
    await expect(suggestions(page)).toHaveText(/^Elgin Street/)

    const details = await holdAnswer(page, '**/v1/places/*')
    await suggestions(page).getByRole('button').click()
    await page.getByTestId('TownTextInput').fill('Kanata')
    await details.give()
    await expect(page.getByTestId('PostalCodeTextInput')).toHaveValue('K2P 1L4')
    await expect(page.getByTestId('TownTextInput')).toHaveValue('Kanata')
  })

  test('a province that the service does not know is marked, and nothing is sent', async ({ page, startAs }) => {
    await page.route('**/api/v2/regions?*', route => route.fulfill({ json: { data: [{ id: 'BC', name: 'BC' }] } }))
    await startAs({ countryId: 124, phone: '+14165550100' })
    await page.getByTestId(street).pressSequentially('elgin')
    await suggestions(page).getByRole('button').click()
    await page.getByTestId('AddressCaptureScreenContinueButton').click()
    await expect(page.getByRole('alert')).toHaveText('Select your province')
    await page.reload()
    await expect(page.getByTestId(street)).toBeVisible()
  })
})

test('quilmar: a new owner gets from the first screen to the tabs', async ({ page, clinicKey }) => {
  await page.goto('/')
  await page.getByTestId('ukCountryItems').click()
  await page.getByTestId('JoinUsButton').click()
  await openSignUp(page)
  await signUp(page, `${clinicKey}@example.com`)
  await expectAccessible(page.getByTestId('EnableBiometricsScreenSkipButton'))
  await page.getByTestId('EnableBiometricsScreenSkipButton').click()
  await typeNames(page)
  await expectAccessible(page.getByTestId('PrePermissionsSkipButton'))
  await page.getByTestId('PrePermissionsSkipButton').click()
  await expectAccessible(page.getByTestId('SkipButton'))
  await page.getByTestId('SkipButton').click()
  await expectAccessible(page.getByTestId('HomeScreen'))
})

test.describe('grelland', () => {
  test.use({ edition: 'grelland', locale: 'en-US' })

  test('a new owner gets the pets from the insurer, also when it takes a second try', async ({
    page,
    request,
    clinic,
    clinicKey,
  }) => {
    const decide = (answer: string) => request.post(`${clinic}/insurer-lookup`, { data: { answer, key: clinicKey } })
    await decide('nothing')
    await page.goto('/')
    await page.getByTestId('OpenAuthenticationButton').click()
    await openSignUp(page)
    await signUp(page, `${clinicKey}@example.com`)

    await expectAccessible(page.getByTestId('postalCodeInput'))
    await page.getByTestId('postalCodeInput').fill('60614')
    await page.getByTestId('NextButton').click()
    await expectAccessible(page.getByTestId('partner-lookup'))
    await closeDialog(page)
    await expect(page.getByTestId('postalCodeInput')).toHaveValue('60614')
    await expect(page.getByTestId('emailInput')).toHaveValue(`${clinicKey}@example.com`)

    await decide('usual')
    await page.getByTestId('NextButton').click()
    await expect(page.getByTestId('HomeScreen')).toContainText('Bella')

    await page.reload()
    await expect(page.getByTestId('HomeScreen')).toContainText('Oscar')
    await expect(page.getByTestId('PartnerLookupForm')).toHaveCount(0)
  })

  test('who has no policy can sign out again', async ({ page, startAs }) => {
    await startAs({ countryId: 840 })
    await page.getByTestId('LogoutButton').click()
    await expect(page.getByTestId('WelcomeScreen')).toBeVisible()
  })
})

test('names stay typed when the service fails; who has them refused gets in all the same', async ({
  page,
  startAs,
  failOnce,
}) => {
  await startAs({ firstName: '' })
  await failOnce('500', 'PUT', '/api/v2/user')
  await typeNames(page)
  await closeDialog(page)
  await expect(page.getByTestId('FirstNameInput')).toHaveValue('Ada')

  await failOnce('422', 'PUT', '/api/v2/user')
  await page.getByTestId('ContinueButton').click()
  await expect(page.getByTestId('UpdateUserErrorDialogText')).toHaveText('422: The service does not accept this.')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})
