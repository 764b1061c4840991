import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { test } from './booking'
import { chooseInsurer } from './insurers'
import { expect } from './journey'
import { shown } from './shown'

const next = (page: Page) => shown(page, 'NextButton').click()
const goBackToForm = async (page: Page) => {
  await page.goBack()
  await expect(shown(page, 'postalCodeInput')).toHaveValue('EH1 1AA')
}

test('whatever an insurer answers, the owner is led on', async ({ page, decide }) => {
  await chooseInsurer(page, 'Bella', 'Best in Show Insurance')
  await shown(page, 'lastNameInput').fill('Berg')
  await shown(page, 'postalCodeInput').fill('EH1 1AA')

  await test.step('nothing: whose policy is it?', async () => {
    await decide('insurer-lookup', { answer: 'nothing' })
    await next(page)
    await expect(page.getByTestId('InsuranceLookupError')).toBeVisible()
    await expectAccessible(shown(page, 'AnimalHolder'))
    await goBackToForm(page)
  })
  await test.step('a refusal: perhaps another insurer', async () => {
    await decide('insurer-lookup', { answer: 'refused' })
    await next(page)
    await expect(shown(page, 'SelectInsuranceFlatList')).toBeVisible()
    await goBackToForm(page)
  })
  await test.step('several policies: which one?', async () => {
    await decide('insurer-lookup', { answer: 'several' })
    await next(page)
    await expect(page.getByText('Successfully connected to Best in Show Insurance')).toBeVisible()
    await expect(shown(page, 'AnimalSelection')).toBeVisible()
  })
})

for (const [kind, dialog] of [
  ['offline', 'You are offline'],
  ['500', 'Server unreachable'],
  ['401', 'Log in again'],
] as const)
  test(`a lookup that meets ${kind} is given up`, async ({ page, decide }) => {
    await chooseInsurer(page, 'Bella', 'Best in Show Insurance')
    await shown(page, 'lastNameInput').fill('Berg')
    await shown(page, 'postalCodeInput').fill('EH1 1AA')
    await decide('failures', { kind, path: '/api/v2/partners/307/lookup' })
    let lookups = 0
    page.on('request', request => {
      if (request.method() === 'POST' && request.url().endsWith('/lookup')) lookups++
    })

    await next(page)
    await expect(page.getByRole('dialog')).toContainText(dialog)
    await page.getByTestId('TestDialogButtonPrimary').click()
    await expect(
      kind === '401' ? page.getByTestId('WelcomeScreen') : shown(page, 'SelectInsuranceFlatList'),
    ).toBeVisible()
    await expect(page.getByTestId('LookupScreen')).toHaveCount(0)
    expect(lookups).toBe(1)
  })
