import { expectAccessible } from './accessibility'
import { test } from './booking'
import { chooseInsurer } from './insurers'
import { expect } from './journey'
import { shown } from './shown'
import { pressTwice } from './press-twice'

const insured = { name: 'Bella', race: 'Beagle', birthdate: '2021-04-12', insurer: 'Heartland', policyNumber: 'HP-1' }

test('the owner says which policy is the pet’s; a refused one can be tried again', async ({ page, decide }) => {
  await decide('insurer-lookup', { answer: 'several' })
  await decide('insurer-link', { answer: 'name-taken' })
  await chooseInsurer(page, 'Bella', 'Pawsworth')
  await expectAccessible(page.getByTestId('AnimalSelection'))
  const bella = page.getByTestId('CoverageContainer').filter({ hasText: 'Bella' }).getByRole('button')
  await bella.click()
  await expect(page.getByTestId('LookupErrorDialog')).toContainText('Pet already exists')
  await page.getByTestId('TestDialogButtonPrimary').click()

  await decide('insurer-link', { answer: 'linked' })
  await pressTwice(bella)
  await expectAccessible(page.getByTestId('SuccessfullyLinked'))
  await expect(page.getByTestId('service-veterinary-usage')).toHaveText('Unlimited')
  await page.goBack() // there is nothing to go back to
  await page.getByTestId('GotItButton').click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await expect(page.getByTestId('SuccessfullyLinked')).toHaveCount(0)
})

test('the only policy is the pet’s', async ({ page, decide }) => {
  await decide('insurer-lookup', { answer: 'one' })
  await chooseInsurer(page, 'Bella', 'Pawsworth')
  await expect(page.getByTestId('SuccessfullyLinked')).toContainText('Bella')
})

test('without a policy the owner goes on with the pet', async ({ page, decide }) => {
  await decide('insurer-lookup', { answer: 'nothing' })
  await chooseInsurer(page, 'Bella', 'Pawsworth')
  await expectAccessible(page.getByTestId('AnimalHolder'))
  await page.getByTestId('SkipButton').click()
  await expect(page.getByTestId('AnimalHolder')).toHaveCount(0)
})

test.describe('before a booking', () => {
  test.use({ ownerHas: { animals: [insured] } })

  test('the chosen policy leads to the booking, a cancelled choice to none', async ({ page, decide }) => {
    await decide('insurer', { answer: 'policies' })
    await page.goto('/')
    const chooseVet = () => shown(page, 'ServiceCardContent-veterinary').click()
    await chooseVet()
    await expectAccessible(page.getByTestId('SkipSelectPolicy'))
    await page.getByTestId('SkipSelectPolicy').click()
    await expect(page.getByTestId('AnimalSelection')).toHaveCount(0)

    await chooseVet()
    await page.getByTestId('CoverageContainer').filter({ hasText: 'Bella' }).getByRole('button').click()
    await page.getByTestId('GotItButton').click()
    await expect(page.getByTestId('TriageWelcomeScreen')).toContainText('Bella')
    await page.getByTestId('QuestionScreenHeaderCloseIcon').click()
    await expect(shown(page, 'ServiceCardContent-veterinary')).toBeVisible()
  })
})
