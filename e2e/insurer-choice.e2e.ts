/*
 * Follows the ways in which a pet gets an insurer, which differ with what the insurer asks for:
 * nothing, a policy number, or details of the owner. Most tests reach the choice through a shared
 * helper and then check the form, the refusal or the success that follows. Where a pet is still
 * being set up, both linking and skipping lead on to the question about its breed. The last test
 * ties the choice to a booking that a refused check had interrupted.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { test } from './booking'
import { chooseInsurer } from './insurers'
import { expect } from './journey'
import { shown } from './shown'
import { pressTwice } from './press-twice'

const next = (page: Page) => shown(page, 'NextButton').click()

test('an insurer that asks for nothing is linked at once, also when it failed first', async ({ page, decide }) => {
  await decide('insurer-link', { answer: 'refused' })
  await chooseInsurer(page, 'Bella', 'Heartwell Pet Cover')
  await expect(page.getByTestId('LookupErrorDialog')).toContainText('The insurer does not know this policy.')
  await page.getByTestId('TestDialogButtonPrimary').click()
  await expectAccessible(shown(page, 'SelectInsuranceFlatList'))

  await decide('insurer-link', { answer: 'linked' })
  // The row of the same insurer as before. After a refusal the list is still there, and a second
  // try needs nothing but another press.
  await pressTwice(shown(page, 'InsuranceItem301'))
  await expect(page.getByText('Insurance is added')).toBeVisible()
  await expect(shown(page, 'InsuranceDetailsScreen')).toContainText('Heartwell Pet Cover')
  await page.goBack()
  // Going back leads to the pet and not to the list of insurers, which is behind the owner now.
  await expect(shown(page, 'AnimalOverviewScrollView')).toContainText('Heartwell Pet Cover')
})

test('a new pet is linked to its insurer before it is all set up', async ({ page, owner: _owner }) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Animals').click()
  await shown(page, 'AddAnimalButton').click()
  await shown(page, 'AnimalTypesScreen').getByText('Dog', { exact: true }).click()
  await shown(page, 'AnimalNameInput').fill('Rex')
  await page.keyboard.press('Enter')
  await shown(page, 'yesButton').click()
  await shown(page, 'InsuranceItem301').click()
  // The question about the breed comes after the insurer, so the link is made while the pet is
  // still incomplete.
  await expect(page.getByText('What type of dog is Rex?')).toBeVisible()
})

test('an insurer that goes by the policy number takes only a right one', async ({ page, decide }) => {
  await chooseInsurer(page, 'Bella', 'Green Meadow Insurance')
  // Too short a number is marked in the field itself; the dialog further down is for a number that
  // the form accepts and the insurer refuses.
  await shown(page, 'policyNumberInput').fill('12')
  await next(page)
  await expect(shown(page, 'policyNumberInput')).toHaveAttribute('aria-invalid', 'true')

  await decide('insurer-link', { answer: 'refused' })
  await shown(page, 'policyNumberInput').fill('GM-204881')
  await next(page)
  await expect(page.getByTestId('LookupErrorDialog')).toBeVisible()
  await page.getByTestId('TestDialogButtonPrimary').click()
  // The number stays in the field after a refusal, so that it can be corrected and need not be
  // typed again.
  await expect(shown(page, 'policyNumberInput')).toHaveValue('GM-204881')

  await decide('insurer-link', { answer: 'linked' })
  // The same number with a space at each end, as pasting may leave it, must be accepted.
  await shown(page, 'policyNumberInput').fill(' GM-204881 ')
  await next(page)
  await expect(page.getByRole('dialog')).toContainText('Insurance is added')
  await expect(page.getByText('What type of dog is Bella?')).toBeVisible()
})

test('an insurer that looks for the owner finds the policies', async ({ page, owner: _owner }) => {
  await chooseInsurer(page, 'Bella', 'Highland Mutual')
  await expect(page.getByText('12 April 1988')).toBeVisible() // known to the insurer
  await expectAccessible(page.getByText('Add your insurance policy information'))
  await next(page)
  // The postal code was left empty, so the first press only marks the field and the form stays
  // open.
  await expect(shown(page, 'postalCodeInput')).toHaveAttribute('aria-invalid', 'true')
  await shown(page, 'postalCodeInput').fill('EH1 1AA')
  await next(page)
  // The pet's name picks its policy out of those found, and the button within that one links it.
  await shown(page, 'CoverageContainer').filter({ hasText: 'Bella' }).getByRole('button').click()
  await expect(page.getByText('Policy added')).toBeVisible()
})

test('an insurer that knows the owner links the pet itself', async ({ page, owner: _owner }) => {
  await chooseInsurer(page, 'Bella', 'Pawsworth')
  // No form is filled in between: choosing the insurer is the only step before the success.
  await expect(page.getByText('Successfully connected to Pawsworth')).toBeVisible()
  await expect(page.getByTestId('AnimalCreatedScreen')).toBeVisible()
})

test('who is in a hurry goes on without an insurer, from the list, the form and the question', async ({
  page,
  owner: _owner,
}) => {
  // Skipping from the form and skipping from the question must end at the same place, the next
  // step of the setup.
  const expectSkipped = () => expect(page.getByText('What type of dog is Bella?')).toBeVisible()

  await chooseInsurer(page, 'Bella', 'Green Meadow Insurance')
  await shown(page, 'SkipLookupForm').click()
  await expectSkipped()

  await chooseInsurer(page, 'Bella', 'Saddle & Stable')
  await shown(page, 'SkipButton').click()
  await expectSkipped()

  await chooseInsurer(page, 'Bella', 'Green Meadow Insurance')
  // Back from the form comes the list, whose own skip button returns to the pet instead of going
  // on with the setup.
  await shown(page, 'BackBtn').click()
  await shown(page, 'SkipSelectInsurance').click() // here it cancels
  await expect(shown(page, 'AnimalOverviewScrollView')).toBeVisible()
})

test.describe('a refused check', () => {
  test.use({ ownerHas: { animals: [{ name: 'Bella', insurer: 'Heartland', policyNumber: 'HP-1' }] } })

  test('leads over another insurer to the booking, and is forgotten where it was given up', async ({
    page,
    decide,
  }) => {
    // Starts on Home: the vet is pressed, the check is refused and the list of insurers opens. The
    // refusal is decided once below, and both calls rely on it.
    const chooseInsurerAgain = async () => {
      await shown(page, 'ServiceCardContent-veterinary').click()
      await page.getByRole('button', { name: 'Add insurance again' }).click()
    }
    await decide('insurer', { answer: 'refused' })
    await decide('insurer-lookup', { answer: 'one' })
    await page.goto('/')
    await chooseInsurerAgain()
    // Leaving the list gives up the interrupted booking.
    await shown(page, 'BackBtn').click()

    await page.getByTestId('TabNavigationItem_Animals').click()
    // The pet's number is not known here, so any row of the list matches; the owner has a single
    // pet.
    await shown(page, /^AnimalListItem-\d+$/).click()
    await shown(page, 'EditInsurance').click()
    await shown(page, 'EditAccountField_insuranceCompany').click()
    await shown(page, 'InsuranceItem306').click()
    await shown(page, 'GotItButton').click()
    // The insurer is now changed from the profile. This ends on Home, because the booking given up
    // earlier must not be resumed.
    await expect(shown(page, 'HomeScreen')).toBeVisible()

    await chooseInsurerAgain()
    await shown(page, 'InsuranceItem306').click()
    await shown(page, 'GotItButton').click()
    // The same insurer and the same button as before, but reached straight from the refused check,
    // so this time the booking goes on.
    await expect(page.getByTestId('TriageWelcomeScreen')).toContainText('Bella')
  })
})
