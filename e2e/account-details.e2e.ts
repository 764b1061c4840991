import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test as base } from './journey'
import { holdAnswer } from './network'
import { shown } from './shown'

interface Inbox {
  /** The newest message that was sent to a number or an address. */
  readMessage: (to: string) => Promise<{ code: string; verificationRef?: string }>
}

const test = base.extend<Inbox>({
  readMessage: async ({ request, clinic }, provide) =>
    provide(async to => {
      const answer = await request.get(`${clinic}/messages?to=${encodeURIComponent(to)}`)
      const [newest] = (await answer.json()) as { code: string; verificationRef?: string }[]
      return newest!
    }),
})

const home = { address: '7 Elm Lane', city: 'Kingston', postalCode: 'K7L 3N6', usStateId: 'ON' }
const animals = [{ name: 'Rex' }]

const openDetails = async (page: Page) => {
  await page.getByTestId('TabNavigationItem_Account').click()
  await shown(page, 'EditAccountButton').click()
}

const changePhone = async (page: Page, typed: string, readCode: () => Promise<string>) => {
  await shown(page, 'EditAccountFieldPhoneNumber').click()
  await page.getByTestId('PhoneNumberInput').fill(typed)
  await page.getByTestId('SendPinButton').click()
  await expect(page.getByTestId('otp-0')).toBeFocused()
  const code = await readCode()
  const last = code.slice(-1)
  await page.keyboard.type(code.slice(0, -1) + (last === '0' ? '1' : '0'))
  await expect(page.getByText('Incorrect PIN')).toBeVisible()
  await page.getByTestId('otp-5').click()
  await page.keyboard.type(last)
  await expect(page.getByTestId('GlobalErrorDialog')).toHaveText(/All good/)
  await expect(page.getByTestId('GlobalErrorDialog')).toHaveCount(0)
}

const deleteAccount = async (page: Page) => {
  await page.getByTestId('deleteAccountButton').click()
  await expectAccessible(page.getByText('Your login to the app'))
  await page.getByTestId('continueButton').click()
  await expect(page.getByTestId('deleteButton')).toBeDisabled()
  await page.getByTestId('deleteAccountInput').fill('DELETE')
  await expectAccessible(page.getByTestId('deleteAccountInput'))
  await page.getByTestId('deleteButton').click()
}

test.describe('quilmar', () => {
  test.use({ ownerHas: { animals } })

  test('a new e-mail address counts once it is confirmed, also after a reload', async ({
    page,
    request,
    clinic,
    clinicKey,
    owner,
    readMessage,
  }) => {
    const email = `${clinicKey}-${Date.now()}@example.com`
    await page.goto('/')
    await openDetails(page)
    await expectAccessible(shown(page, 'EditAccountScreen'))
    await shown(page, 'EditAccountFieldEmail').click()
    await expect(page.getByTestId('EmailInput')).toBeFocused()
    await page.keyboard.type('ada@')
    await page.keyboard.press('Enter')
    await expect(page.getByText('Please enter a valid email address')).toBeVisible()
    await expectAccessible(page.getByTestId('EmailInput'))
    await page.getByTestId('EmailInput').fill(email)
    await page.getByTestId('UpdateEmailButton').click()
    await expectAccessible(page.getByText(`We emailed ${email}`))
    await page.getByTestId('ConfirmDialogButton').click()
    await expectAccessible(page.getByTestId('ConfirmEmailInformationText'))

    await page.reload()
    await page.getByTestId('TabNavigationItem_Account').click()
    const resent = page.waitForResponse('**/verification/resend')
    await page.getByTestId('ResendEmailLink').click()
    await resent
    await expect(page.getByTestId('AccountScreen')).toContainText(owner.email)

    const { code: otp, verificationRef } = await readMessage(email)
    await request.post(`${clinic}/confirm-email`, { data: { verificationRef, otp } })
    await page.getByTestId('TabNavigationItem_Home').click()
    await page.getByTestId('TabNavigationItem_Account').click()
    await expect(page.getByTestId('AccountScreen')).toContainText(email)
    await expect(page.getByTestId('ConfirmEmailInformationText')).toHaveCount(0)
    await page.getByTestId('TabNavigationItem_Home').click()
    await expect(shown(page, 'HomeScreen')).toContainText('Rex')
  })

  test('an address that another account has is refused in its place', async ({ page, request, clinic, owner: _ }) => {
    const other = (await (await request.post(`${clinic}/owners`, { data: {} })).json()) as { user: { email: string } }
    await page.goto('/')
    await openDetails(page)
    await shown(page, 'EditAccountFieldEmail').click()
    await page.getByTestId('EmailInput').fill(other.user.email)
    await page.getByTestId('UpdateEmailButton').click()
    await expect(page.getByRole('alert')).toHaveText('Please enter a valid email address') // not who else has one
    await expect(page.getByTestId('EmailInput')).toHaveValue(other.user.email)
  })

  test('an account is deleted once its owner has typed the word', async ({ page, owner: _ }) => {
    await page.goto('/')
    await openDetails(page)
    await deleteAccount(page)
    await expect(page.getByTestId('WelcomeScreen')).toBeVisible()
    await page.reload()
    await expect(page.getByTestId('WelcomeScreen')).toBeVisible()
  })

  test.describe('with a booked vet', () => {
    test.use({
      permissions: ['camera', 'microphone', 'notifications'], // else they are asked for first
      ownerHas: { animals, appointments: [{ animal: 'Rex', startsInMinutes: 600 }] },
    })

    test('an account stays until the booking is cancelled', async ({ page, owner }) => {
      await page.goto('/')
      await openDetails(page)
      await deleteAccount(page)
      await expectAccessible(page.getByText('linked to an existing appointment'))
      await page.getByTestId('okButton').click()
      await expect(shown(page, 'EditAccountFieldEmail')).toContainText(owner.email)
    })
  })

  test('owners change their name, phone and market', async ({ page, owner: _, readMessage }) => {
    await page.goto('/')
    await openDetails(page)
    await shown(page, 'EditAccountFieldFullName').click()
    await page.getByTestId('LastNameInput').fill('Berg')
    await page.getByTestId('ContinueButton').click()
    await expect(shown(page, 'EditAccountFieldFullName')).toContainText('Berg')

    const digits = `74001${String(Math.floor(Math.random() * 100_000)).padStart(5, '0')}`
    await changePhone(page, digits, async () => (await readMessage(`+44${digits}`)).code)
    await expect(page.getByTestId('AccountScreen')).toContainText('Berg')
    await openDetails(page)
    await expect(shown(page, 'EditAccountFieldPhoneNumber')).toContainText(digits)

    await page.getByTestId('CountryListItem').click()
    await expectAccessible(page.getByTestId('CountryListItemDialog'))
    await page.getByTestId('CountryListItemCancelButton').click()
    await page.getByTestId('CountryListItem').click()
    await page.getByTestId('CountryListItemContinueButton').click()
    await page.getByTestId('CountryPickerButton').click()
    await page.getByTestId('noCountryItems').click()
    await shown(page, 'ContinueButton').click()
    await expect(page.getByTestId('CountryPickerButton')).toHaveText(/Nor/)
  })
})

test.describe('wenlo', () => {
  const owner = { countryId: 124, phone: '+14165550100', ...home, animals }
  test.use({ edition: 'wenlo', locale: 'en-CA', ownerHas: owner })

  test('owners change their address and language', async ({ page, owner: _ }) => {
    await page.goto('/')
    await expect(page.getByTestId('HomeScreen')).toContainText('Veterinarian')
    await openDetails(page)
    await shown(page, 'AddressListItem').click()
    await page.getByTestId('UseUpdateAddressLookupFieldComponent-textInput').fill('8 Oak Lane')
    await page.getByTestId('AddressCaptureScreenContinueButton').click()
    await expect(shown(page, 'AddressListItem')).toContainText('8 Oak Lane')

    await page.getByTestId('EditAccountFieldEmail').click()
    await expectAccessible(page.getByTestId('UpdateEmailInfoDialog'))
    await page.getByTestId('UpdateEmailInfoDialogSecondaryAction').click()

    await page.getByTestId('LanguageSelector').click()
    await expectAccessible(page.getByTestId('PreferredLanguageItem_fr_CA'))
    await page.getByTestId('PreferredLanguageItem_fr_CA').click()
    await expect(page.getByTestId('LanguageSelector')).toHaveText('LangueFrançais')
    await expect(page.getByTestId('LanguageSelectorBottomSheetContainer')).toHaveCount(0)
    await shown(page, 'BackBtn').click()
    await page.getByTestId('TabNavigationItem_Home').click()
    await expect(page.getByTestId('HomeScreen')).toContainText('Vétérinaire')
    await page.reload()
    await expect(page.getByTestId('TabNavigationItem_Account')).toHaveText('Compte')
  })

  test('a number that is taken on trust late leads nobody away', async ({ page, owner: _ }) => {
    await page.route('**/phone-number/unverified', route => route.fulfill({ json: { data: {} } }))
    const trust = await holdAnswer(page, '**/phone-number/unverified')
    await page.goto('/')
    await openDetails(page)
    await shown(page, 'EditAccountFieldPhoneNumber').click()
    await page.getByTestId('PhoneNumberInput').fill('4165550199')
    await page.getByTestId('SendPinButton').click()
    await trust.asked
    await page.goBack()
    await trust.give()
    await page.waitForTimeout(500) // so soon it would lead away
    await expect(shown(page, 'EditAccountFieldPhoneNumber')).toBeVisible()
  })

  test.describe('with a booked vet', () => {
    test.use({
      permissions: ['camera', 'microphone', 'notifications'], // else they are asked for first
      ownerHas: { ...owner, appointments: [{ animal: 'Rex', startsInMinutes: 600 }] },
    })

    test('the address stays as it is', async ({ page, owner: _ }) => {
      await page.goto('/')
      await openDetails(page)
      await page.getByTestId('AddressListItem').click()
      await expectAccessible(page.getByTestId('UpdateAddressInfoDialogMessage'))
    })
  })
})

test.describe('grelland', () => {
  const insured = [{ name: 'Rex', insurer: 'Grelland' }]
  test.use({ edition: 'grelland', locale: 'en-US', ownerHas: { countryId: 840, animals: insured } })

  test('only the insurer changes what it knows of an owner', async ({ page, owner: _ }) => {
    await page.goto('/')
    await openDetails(page)
    await expectAccessible(page.getByText('my.grelland.example'))
    await expect(shown(page, 'EditAccountScreen').getByRole('button')).toHaveCount(1) // it deletes the account
  })
})
