import type { APIRequestContext } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { test } from './booking'
import { chooseInsurer } from './insurers'
import { expect } from './journey'
import { shown } from './shown'
import { pressTwice } from './press-twice'

const latestMessage = async (request: APIRequestContext, clinic: string, to: string) => {
  const messages = await request.get(`${clinic}/messages`, { params: { to } })
  return ((await messages.json()) as { code: string; verificationRef: string }[])[0]!
}

test('an owner who is not the policy holder asks them for help, or goes on without', async ({
  page,
  owner: _owner,
}) => {
  await chooseInsurer(page, 'Bella', 'Saddle & Stable')
  await pressTwice(shown(page, 'noButton'))
  await expectAccessible(shown(page, 'AnimalHolder').filter({ has: page.getByTestId('ShareButton') }))
  await page.getByTestId('ShareButton').click()
  await expect(page.getByRole('dialog')).toContainText('pet profile for Bella')
  await page.getByTestId('ShareSheetClose').click()
  await page.getByTestId('HelpNowButton').click()
  await page.getByTestId('HelpNowDialogContinueButton').click()
  await expect(shown(page, 'AnimalOverviewScrollView')).toBeVisible()
})

test('the data of the policy holder find the policy', async ({ page, decide }) => {
  await chooseInsurer(page, 'Bella', 'Best in Show Insurance')
  const lookUp = async () => {
    await shown(page, 'lastNameInput').fill('Berg')
    await shown(page, 'postalCodeInput').fill('EH1 1AA')
    await shown(page, 'NextButton').click()
  }
  await lookUp()
  await shown(page, 'noButton').click()
  await expect(page.getByText('Policyholder details')).toBeVisible()
  await decide('insurer-lookup', { answer: 'one' })
  await lookUp()
  await expect(page.getByText('Policy added')).toBeVisible()
})

test('a phone number is proven on the way to the policy', async ({ page, clinic, request, owner }) => {
  const digits = `3${owner.email.replace(/\D/g, '').padStart(5, '0').slice(-5)}` // nobody else's, also when it runs again
  const phone = `+447400${digits}`
  await chooseInsurer(page, 'Bella', 'Sunnyside Pets')
  await shown(page, 'PhoneNumberInput').fill(phone)
  await shown(page, 'NextButton').click()
  await expectAccessible(page.getByTestId('PhoneVerification'))
  await expect(page.getByTestId('number')).toHaveText(`+44 7400 ${digits}`)
  await page.getByTestId('otp-0').fill('000000')
  await expect(page.getByText('Wrong verification code entered')).toBeVisible()
  const secondMessage = page.waitForResponse('**/verification/resend')
  await page.getByTestId('resend').click()
  await expect(page.getByTestId('resend')).toBeDisabled()
  await secondMessage
  await page.getByTestId('otp-0').fill((await latestMessage(request, clinic, phone)).code)
  await expect(page.getByText('Phone number is successfully verified')).toBeVisible()
  await expect(page.getByText('Policy added')).toBeVisible()
})

test('an e-mail address is proven on the way to the policy', async ({ page, clinic, request, owner }) => {
  const email = `holder-${owner.email}`
  await chooseInsurer(page, 'Bella', 'Brolly & Paws')
  await shown(page, 'emailInput').fill(email)
  await shown(page, 'NextButton').click()
  await expectAccessible(page.getByTestId('EmailVerification'))
  const { code: otp, verificationRef } = await latestMessage(request, clinic, email)
  await request.post(`${clinic}/confirm-email`, { data: { otp, verificationRef } })
  await expect(page.getByTestId('AnimalCreatedScreen')).toBeVisible()
})
