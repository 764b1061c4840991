import { expect, test } from './journey'

// Home asks for them as soon as it opens.
test.use({ permissions: ['notifications', 'camera', 'microphone'] })

test('in the sandbox all requests go there, and a banner lies over every screen, also after a sign-out', async ({
  page,
  clinic,
  owner: _owner,
}) => {
  const service = new URL(clinic).origin
  const asked = new Set<string>()
  page.on('request', request => {
    const [, start] = /^(.*?)\/(?:api|identity|sign-in)\//.exec(request.url()) ?? []
    if (start?.startsWith(service)) asked.add(start)
  })
  await page.addInitScript(() => localStorage.setItem('device:environment', 'sandbox'))
  await page.goto('/')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  const banner = page.getByTestId('TestEnvironmentOverlay')
  await expect(banner).toBeVisible()

  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('LogoutButton').click()
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible()
  await expect(banner).toBeVisible()
  // The logo lies under the banner, which lets every press through.
  await page.getByTestId('WelcomeLogo').click({ clickCount: 5 })
  await expect(page.getByRole('dialog', { name: 'Developer Menu?' })).toBeVisible()
  expect([...asked]).toEqual([`${service}/sandbox`])
})
