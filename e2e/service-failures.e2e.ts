import type { Page } from '@playwright/test'
import { expect, test as base } from './journey'
import { test as vetTest } from './vet'

interface BadDay {
  /** Lets each request of this journey fail in one of the clinic's ways while the open screens load again. */
  meet: (failure: { kind: string; times?: number; resetsToHome?: boolean }) => Promise<void>
}

const test = base.extend<BadDay>({
  meet: async ({ page, owner: _owner, request, clinic, clinicKey }, provide) => {
    await page.goto('/')
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
    await page.waitForLoadState('networkidle') // what is still on its way would be lost, which the owner is told
    await provide(async failure => {
      await request.post(`${clinic}/failures`, { data: { ...failure, key: clinicKey } })
      await page.context().setOffline(true)
      await page.context().setOffline(false)
    })
    await request.post(`${clinic}/end-failures`, { data: { key: clinicKey } })
  },
})

const pressOnlyDialog = async (page: Page, text: string) => {
  await expect(page.getByRole('dialog')).toHaveText(new RegExp(text))
  await page.getByTestId('TestDialogButtonPrimary').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}

test('a service that fails is told once, and the screen is still there', async ({ page, meet }) => {
  await meet({ kind: '500' })
  await pressOnlyDialog(page, 'Server unreachable')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('a service that is gone is told once, and the screen is still there', async ({ page, meet }) => {
  await meet({ kind: 'offline' })
  await pressOnlyDialog(page, 'You are offline')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('an expired sign-in leads to the welcome screen', async ({ page, meet }) => {
  await meet({ kind: '401' })
  await pressOnlyDialog(page, 'Log in again')
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible()
})

test('an update that is offered can wait', async ({ page, meet }) => {
  await meet({ kind: 'update-soft' })
  await page.getByTestId('SuperviseAppVersionSoftSecondaryButton').click()
  await expect(page.getByTestId('SuperviseAppVersionSoft')).toBeHidden()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('an update that is needed leaves only the way to the store', async ({ page, meet }) => {
  await page.context().route('https://apps.apple.com/**', route => route.fulfill({ body: 'The store' }))
  await meet({ kind: 'update' })
  const store = page.waitForEvent('popup')
  await page.getByTestId('SuperviseAppVersionPrimaryButton').click()
  await expect((await store).getByText('The store')).toBeVisible()
  await expect(page.getByTestId('SuperviseAppVersion')).toBeVisible()
  await expect(page.getByTestId('HomeScreen')).toBeHidden()
})

test('an update that is offered lies above the news of a failure', async ({ page, meet }) => {
  await meet({ kind: 'update-soft', times: 1 })
  await expect(page.getByTestId('SuperviseAppVersionSoft')).toBeVisible()
  await meet({ kind: '500' })
  await expect(page.getByText('Server unreachable')).toBeAttached()
  await page.getByTestId('SuperviseAppVersionSoftSecondaryButton').click()
  await pressOnlyDialog(page, 'Server unreachable')
})

vetTest('a vet’s call goes before an update that is needed', async ({ page, owner, request, clinic, vet }) => {
  const key = owner.email
  await page.goto('/')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await request.post(`${clinic}/failures`, { data: { kind: 'update', key } })
  await page.context().setOffline(true)
  await page.context().setOffline(false)
  await expect(page.getByTestId('SuperviseAppVersion')).toBeVisible()
  await request.post(`${clinic}/end-failures`, { data: { key } })

  await vet('call')
  await page.getByTestId('AnswerCallButton').click()
  await vet('show-picture')
  await expect(page.getByTestId('CountDownTimer')).toBeVisible()
  await vet('hang-up')
  await expect(page.getByTestId('SuperviseAppVersion')).toBeVisible()
})
