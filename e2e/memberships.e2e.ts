import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'

const atHome = {
  countryId: 124,
  firstName: 'Kim',
  lastName: 'Lake',
  phone: '+14165550100',
  address: '48 Maple Avenue',
  city: 'Toronto',
  postalCode: 'M4W 1A5',
  usStateId: 'ON',
  animals: [{ name: 'Bella' }],
}

test.use({ edition: 'wenlo', locale: 'en-CA', ownerHas: atHome })

const openMemberships = async (page: Page) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('MembershipInfo').click()
}

test('a refused code can be put right, and brings the membership', async ({ page, owner: _owner }) => {
  await openMemberships(page)
  await page.getByTestId('AddMembershipButton').click()
  await page.getByTestId('MembershipOrganisationSearchInput-textInput').fill('pet')
  await expectAccessible(page.getByTestId('AddMembershipOrganisationScreen'))
  await page.getByTestId('PartnerItem-402').click()

  await page.getByTestId('IdentifierInput').fill('E-204818')
  await page.getByTestId('ContinueButton').click()
  await expect(page.getByTestId('SubmissionErrorText')).toBeVisible()
  await expectAccessible(page.getByTestId('AddMembershipCodeScreen'))
  await expect(page.getByTestId('IdentifierInput')).toHaveValue('E-204818')
  await page.getByTestId('IdentifierInput').fill('E-204817')
  await page.getByTestId('ContinueButton').click()
  await expect(page.getByTestId('MembershipCard')).toContainText('Petersfield Riding Club')
  await expectAccessible(page.getByTestId('MembershipsManagementScreen'))
  await page.goBack() // not to the code, which is used up
  await expect(page.getByTestId('AccountScreen')).toBeVisible()
})

test.describe('a member', () => {
  test.use({ ownerHas: { ...atHome, memberships: ['PAWS-4821'] } })

  test('removes the last membership, at the second try', async ({ page, request, clinic, failOnce, owner }) => {
    await request.post(`${clinic}/expire-memberships`, { data: { owner: owner.token } })
    await openMemberships(page)
    await expect(page.getByTestId('MembershipCard')).toContainText('Expired')
    await page.getByTestId('MembershipCardOrganizationName').click()
    await expect(page.getByTestId('MembershipCardDetailValue-identifier')).toHaveText('PAWS-4821')

    await failOnce('422', 'DELETE', '/api/v2/partners/membership')
    await page.getByTestId('DeleteMembershipButton').click()
    await expectAccessible(page.getByTestId('DeleteMembershipModalContent'))
    await page.getByTestId('DeleteMembershipConfirmButton').click()
    await expect(page.getByTestId('GlobalErrorDialog')).toBeVisible()
    await expect(page.getByTestId('GlobalErrorDialog')).toHaveCount(0)

    await page.getByTestId('DeleteMembershipButton').click()
    await page.getByTestId('DeleteMembershipConfirmButton').click()
    await expect(page.getByTestId('DeleteMembershipSuccessMessage')).toBeVisible()
    await page.goBack() // it closes by itself
    await expect(page.getByTestId('PartnerName')).toHaveText('Pet Owners’ Union')
    await expect(page.getByText('You currently have no memberships.')).toBeVisible()
    await expect(page.getByTestId('MembershipCard')).toHaveCount(0)
  })

  test('follows the organisation’s link to the membership', async ({ page, owner: _owner }) => {
    await page.goto(`/?link=${encodeURIComponent('wenlo://add-membership/401')}`)
    await expect(page.getByTestId('PartnerName')).toHaveText('Pet Owners’ Union')
    await page.getByTestId('BackBtn').click()
    await expect(page.getByTestId('AccountScreen')).toBeVisible()
  })
})

test('an organisation’s link leads to it, at once or after the sign-in', async ({
  page,
  request,
  clinic,
  clinicKey,
}) => {
  const account = { email: `${clinicKey}@example.com`, password: 'goodboy1' }
  await request.post(`${clinic}/owners`, { data: { ...atHome, ...account } })
  const link = `/?link=${encodeURIComponent('wenlo://add-membership/401')}`
  await page.goto(link)
  await page.getByTestId('ContinueButton').click()
  await page.getByTestId('SigninButton').click()
  const signInPage = page.getByTestId('webview').contentFrame()
  await signInPage.getByTestId('EmailInput').fill(account.email)
  await signInPage.getByTestId('PasswordInput').fill(account.password)
  await signInPage.getByTestId('SubmitButton').click()
  const organisation = page.getByTestId('AddMembershipSelectedOrganizationScreen')
  await expect(organisation).toContainText('Pet Owners’ Union')

  await page.goto(link)
  await expect(organisation).toContainText('Pet Owners’ Union')
  await expectAccessible(organisation)
  await page.getByTestId('SkipButton').click()
  await expect(page.getByText('You currently have no memberships.')).toBeVisible()
})

test('in French, organisations are found by their French names', async ({ page, owner: _owner }) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('EditAccountButton').click()
  await page.getByTestId('LanguageSelector').click()
  await page.getByTestId('PreferredLanguageItem_fr_CA').click()
  await expect(page.getByTestId('LanguageSelectorBottomSheetContainer')).toHaveCount(0)

  await openMemberships(page)
  await page.getByTestId('AddMembershipButton').click()
  await page.getByTestId('MembershipOrganisationSearchInput-textInput').fill('hippique')
  await page.getByRole('button', { name: 'Club hippique de Petersfield' }).click()
  await page.getByTestId('IdentifierInput').fill('e-204817')
  await expectAccessible(page.getByTestId('AddMembershipCodeScreen'))
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('MembershipCard')).toContainText('Vétérinaire')
  await expectAccessible(page.getByTestId('MembershipsManagementScreen'))
})
