/*
 * Checks the question put to the insurer when an owner picks a vet for an insured pet. Each test
 * decides the insurer's answer beforehand, presses the service and follows where the answer leads:
 * on to the booking, to a correction of pet or policy, or to paying without insurance. The last
 * test holds the answer back while the owner turns to another pet.
 */
import { expectAccessible } from './accessibility'
import { test } from './booking'
import { expect } from './journey'
import { holdAnswer } from './network'
import { pressTwice } from './press-twice'

test.use({ ownerHas: { animals: [{ name: 'Bella', insurer: 'Heartland', policyNumber: 'HP-1' }] } })

test('an insured pet is checked first', async ({ page, decide }) => {
  // The answer has to be decided before the press, because the press is what sets off the check.
  // Since it can be decided anew each time, one page serves all the cases.
  const chooseVetWhen = async (answer: string) => {
    await decide('insurer', { answer })
    await pressTwice(page.getByTestId('ServiceCardContent-veterinary'))
  }
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  // Waits until the screen is really gone, so that the next press lands on Home.
  const expectAndGoBack = async (testID: string) => {
    await expect(page.getByTestId(testID)).toBeVisible()
    await page.goBack()
    await expect(page.getByTestId(testID)).toBeHidden()
  }
  await page.goto('/')

  await test.step('a policy that covers it leads on', async () => {
    await chooseVetWhen('approved')
    await expectAndGoBack('ServiceDetailsScreen')
  })
  await test.step('another policy or none can be corrected', async () => {
    await chooseVetWhen('policies')
    await expectAndGoBack('AnimalSelection')
    await chooseVetWhen('no-policy')
    await expectAccessible(page.getByRole('dialog'))
    await press('Edit pet and insurance')
    await expectAndGoBack('AnimalOverviewScrollView')
    await chooseVetWhen('refused')
    await press('Add insurance again')
    await expectAndGoBack('SelectInsuranceFlatList')
  })
  await test.step('without an answer the owner may pay alone', async () => {
    // The same failure is met twice: the first time it is put off, which must leave the service
    // ready to be pressed again, and the second time the owner goes on without insurance.
    await chooseVetWhen('unreachable')
    await press('Try again later')
    await chooseVetWhen('unreachable')
    await press('Continue without insurance')
    // Paying alone takes a second confirmation before the booking starts.
    await press('Continue')
    await expect(page.getByTestId('TriageWelcomeScreen')).toContainText('Bella')
  })
})

test('a pet that is not covered any more is booked for without its insurance', async ({ page, decide }) => {
  await decide('insurer', { answer: 'refused' })
  await page.goto('/')
  await page.getByTestId('ServiceCardContent-veterinary').click()
  await pressTwice(page.getByRole('button', { name: 'Continue without insurance' }))
  await expect(page.getByText('Insurance Removed')).toBeVisible()
  await expect(page.getByTestId('TriageWelcomeScreen')).toContainText('Bella')
  await page.getByTestId('QuestionScreenHeaderCloseIcon').click()
  // Back on Home, the full price shows that the insurance was really dropped: an insured pet sees
  // £0 there, as in the test below.
  await expect(page.getByTestId('ServiceCardContent-veterinary')).toContainText('£28.80')
})

test.describe('an insurer that answers late', () => {
  test.use({ ownerHas: { animals: [{ name: 'Bella', insurer: 'Heartland', policyNumber: 'HP-1' }, { name: 'Rex' }] } })

  test('leads nobody away from another pet', async ({ page, owner: _owner }) => {
    // Put in place before the page opens, so that the check is caught whenever it is sent.
    const check = await holdAnswer(page, '**/partners/validate')
    const choosePet = (name: string) => page.getByRole('button', { name, exact: true }).first().click()
    await page.goto('/')
    await choosePet('Bella')
    await expect(page.getByTestId('ServiceCardContent-veterinary')).toContainText('£0')
    await page.getByTestId('ServiceCardContent-veterinary').click()
    // Rex may be chosen only once the question about Bella is under way; otherwise there would be
    // no late answer to test.
    await check.asked
    await choosePet('Rex')
    await check.give()
    // Still on Home and with the price for Rex, who has no insurer: the answer about Bella has
    // opened nothing.
    await expect(page.getByTestId('ServiceCardContent-veterinary')).toContainText('£28.80')
    await page.getByTestId('ServiceCardContent-veterinary').click()
    await expect(page.getByTestId('ServiceDetailsScreenPetName')).toContainText('Rex')
  })
})
