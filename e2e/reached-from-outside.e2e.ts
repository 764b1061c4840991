import type { Page } from '@playwright/test'
import { expect, test } from './outside'

const link = 'quilmar://countrypicker'
const message = { notification: { title: 'Clinic', body: 'Look here' }, data: { link, eventName: 'ClinicReminder' } }

const open = async (page: Page) => {
  await page.goto('/')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
}

const goToBackground = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperties(document, { hidden: { value: true }, visibilityState: { value: 'hidden' } })
    document.dispatchEvent(new Event('visibilitychange'))
  })

const trackedEvents = (page: Page) =>
  page.evaluate(() => globalThis.developmentRecord?.appAnalytics?.map(({ name }) => name))

test('a push message leads to its screen while the application is open', async ({ page, send }) => {
  await open(page)
  await send('push', message)
  await page.getByTestId('PushBanner').click()
  await expect(page.getByTestId('CountryList')).toBeVisible()
  expect(await trackedEvents(page)).toEqual(
    expect.arrayContaining(['clinic_reminder_receive', 'clinic_reminder_click']),
  )
})

test('a push message leads to its screen from the background', async ({ page, send }) => {
  await open(page)
  await goToBackground(page)
  await send('push', message)
  await page.getByTestId('PushBanner').click()
  await expect(page.getByTestId('CountryList')).toBeVisible()
})

test('a push message that starts the application leads to its screen', async ({ page, owner: _owner }) => {
  await page.goto(`/?message=${encodeURIComponent(JSON.stringify(message))}`)
  await expect(page.getByTestId('CountryList')).toBeVisible()
})

for (const [kind, address] of [
  ['a link', link],
  ['a link to the web site', 'https://www.quilmar.example/countrypicker?utm_source=mail'],
  ['a branded short link', 'https://quilmar.go.link/abc?qm_dl=%22/countrypicker%22'],
] as const) {
  test(`${kind} leads to its screen while the application is open`, async ({ page, send }) => {
    await open(page)
    await send('link', { link: address })
    await expect(page.getByTestId('CountryList')).toBeVisible()
  })

  test(`${kind} that starts the application leads to its screen`, async ({ page, owner: _owner }) => {
    await page.goto(`/?link=${encodeURIComponent(address)}`)
    await expect(page.getByTestId('CountryList')).toBeVisible()
  })
}

test('a link that reaches a visitor waits for the sign-in, which keeps what was typed', async ({
  page,
  request,
  clinic,
}) => {
  const owner = { email: `visitor-${Date.now()}@example.com`, password: 'goodboy1' }
  await request.post(`${clinic}/owners`, { data: owner })
  await page.goto('/')
  await page.getByTestId('ukCountryItems').click()
  await page.getByTestId('OpenAuthenticationButton').click()
  const signInPage = page.getByTestId('webview').contentFrame()
  await signInPage.getByLabel('Email address').fill(owner.email)

  const pushToken = await page.evaluate(() => localStorage.getItem('push:token'))
  await request.post(`${clinic}/link`, { data: { link: 'quilmar://home', pushToken } })
  await signInPage.getByLabel('Password', { exact: true }).fill(owner.password)
  await expect(signInPage.getByLabel('Email address')).toHaveValue(owner.email)
  await signInPage.getByRole('button', { name: 'Sign in', exact: true }).click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})
