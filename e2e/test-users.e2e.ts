/*
 * Drives the developer menu, which makes owners, pets and free times for trying things out. Signed
 * out, openTestUsers reaches it from the logo; signed in, the way leads through the account tab.
 * The checks come at Home, in the onboarding or among the times to book, since what counts is that
 * the application has taken over what was made. Tests that go on to book or look at bookings use
 * the test from booking in place of the plain one.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { openTimes, test as withBooking } from './booking'
import { expect, test } from './journey'

test.use({ permissions: ['camera', 'microphone', 'notifications'] })

/** Where nobody is signed in, five presses on the logo lead to the menu. */
const openTestUsers = async (page: Page) => {
  await page.goto('/')
  await page.getByTestId('ukCountryItems').click()
  for (let press = 0; press < 5; press++) await page.getByTestId('WelcomeLogo').click()
  await page.getByTestId('TestEnvironmentDialogPrimaryAction').click()
  await expectAccessible(page.getByTestId('CheckEnvConfig'))
  await page.getByTestId('DeveloperMenuGenerateTestUsers').click()
  await expectAccessible(page.getByTestId('UseE2ETestUserSwitch'))
}

const closeAlert = async (page: Page, text: string) => {
  // Found by its text, so an alert with another message leaves the press waiting until it fails.
  const alert = page.getByRole('alertdialog', { name: text })
  await alert.getByRole('button', { name: 'OK' }).click()
}

test('from the logo a developer gets to the tabs as a new owner of another market', async ({ page }) => {
  await openTestUsers(page)
  await page.getByTestId('UseE2ETestUserSwitch').click()
  // openTestUsers chose the UK, so the euro sign below shows that the market changes along with
  // the owner.
  await page.getByTestId('GenerateDETestUserButton').click()
  await expect(page.getByTestId('iconPetList')).toContainText('Biscuit')
  await page.getByTestId('iconPetList').getByText('Clover').click()
  await expect(page.getByTestId('PriceSectionText').first()).toContainText('€') // the market's own prices
  // Shows that the new owner is stored and not just held by the running page.
  await page.reload()
  await expect(page.getByTestId('iconPetList')).toContainText('Biscuit')
})

test('a generated newcomer begins with the onboarding', async ({ page }) => {
  await openTestUsers(page)
  await page.getByTestId('UseE2ETestUserSwitch').click()
  await page.getByTestId('EnableOnboardingFlowSwitch').click()
  await page.getByTestId('GenerateUKTestUserButton').click()
  await page.getByTestId('EnableBiometricsScreenSkipButton').click()
  await expect(page.getByTestId('FirstNameInput')).toBeVisible()
})

withBooking('a generated pet appears, and vets find time when they are asked to', async ({ page, decide }) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('DeveloperMenuButton').click()
  await page.getByText('Generate animals').click()
  await page.getByTestId('name').fill('Olive')
  await page.getByTestId('GenerateAnimal').click()
  await closeAlert(page, 'Animal generated')
  // Screens below stay in the page with their own back buttons; the last one belongs to the screen
  // on top.
  await page.getByTestId('BackBtn').last().click()

  await decide('times', { what: 'all' })
  await page.getByTestId('SeedAvailabilityEU').click()
  await closeAlert(page, 'Success')
  await page.getByTestId('BackBtn').last().click()
  await page.getByTestId('TabNavigationItem_Home').click()
  await expect(page.getByTestId('iconPetList')).toContainText('Olive')
  await openTimes(page, decide)
  await expect(page.getByTestId('SlotListItem-0')).toBeVisible()
})

withBooking('whoever is signed in becomes the generated owner at once', async ({ page, owner: _owner }) => {
  await page.goto('/')
  // Bella before and Biscuit after tell the two owners apart.
  await expect(page.getByTestId('iconPetList')).toContainText('Bella')
  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('DeveloperMenuButton').click()
  await page.getByTestId('DeveloperMenuGenerateTestUsers').click()
  await page.getByTestId('UseE2ETestUserSwitch').click()
  await page.getByTestId('GenerateUKTestUserButton').click()
  await closeAlert(page, 'User token generated and set')
  // Two screens were opened on top of the account, the menu and the test users, and each takes one
  // press back.
  await page.getByTestId('BackBtn').last().click()
  await page.getByTestId('BackBtn').last().click()
  await page.getByTestId('TabNavigationItem_Home').click()
  await expect(page.getByTestId('iconPetList')).toContainText('Biscuit')
  await expect(page.getByTestId('BookedAnimal')).toBeVisible()
})
