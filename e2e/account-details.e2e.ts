import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { shown } from './insurers'
import { expect, test as base } from './journey'

interface Inbox {
  /** The newest message that was sent to a number. */
  readMessage: (to: string) => Promise<{ code: string }>
}

const test = base.extend<Inbox>({
  readMessage: async ({ request, clinic }, provide) =>
    provide(async to => {
      const answer = await request.get(`${clinic}/messages?to=${encodeURIComponent(to)}`)
      const [newest] = (await answer.json()) as { code: string }[]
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
  await page.keyboard.type(await readCode())
  await expect(page.getByTestId('GlobalErrorDialog')).toHaveText(/All good/)
  await expect(page.getByTestId('GlobalErrorDialog')).toHaveCount(0)
}

test.describe('quilmar', () => {
  test.use({ ownerHas: { animals } })

  test('an address that another account has is refused in its place', async ({ page, request, clinic, owner: _ }) => {
    const other = (await (await request.post(`${clinic}/owners`, { data: {} })).json()) as { user: { email: string } }
    await page.goto('/')
    await openDetails(page)
    await shown(page, 'EditAccountFieldEmail').click()
    await page.getByTestId('EmailInput').fill(other.user.email)
    await page.getByTestId('UpdateEmailButton').click()
    await expect(page.getByText('Another account has this email address.')).toBeVisible()
    await expect(page.getByTestId('EmailInput')).toHaveValue(other.user.email)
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
  test.use({
    edition: 'wenlo',
    locale: 'en-CA',
    ownerHas: { countryId: 124, phone: '+14165550100', ...home, animals },
  })

  test('owners change their address and language', async ({ page, owner: _ }) => {
    await page.goto('/')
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
    await page.reload()
    await expect(page.getByTestId('TabNavigationItem_Account')).toHaveText('Compte')
  })
})
