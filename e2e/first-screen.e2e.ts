/*
 * Checks what somebody sees who is not signed in, from the first screen of each edition to the
 * welcome screen. The loop runs one test per edition, while the tests after it use the default
 * edition and walk through the choice of a market. Several of them make a request fail or answer
 * emptily once and then repeat the step, so that both outcomes are seen in one run.
 */
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'

/**
 * The keys have to cover the editions in the loop below, because each test looks up its expected
 * test id here.
 */
const firstScreens = {
  quilmar: 'CountryList',
  quilmarSE: 'WelcomeScreen',
  grelland: 'WelcomeScreen',
  wenlo: 'ContinueButton',
  rozozedoz: 'CountryList',
} as const

for (const edition of ['quilmar', 'quilmarSE', 'grelland', 'wenlo', 'rozozedoz'] as const)
  test.describe(edition, () => {
    test.use({ edition })

    test('starts on its own first screen, also without its service', async ({ page }) => {
      await page.goto('/')
      await expectAccessible(page.getByTestId(firstScreens[edition]))

      // Matches a port followed directly by one of these paths. So ":8080/api/x" is cut off, while
      // ":8080/" is not, and the reload can still fetch the page itself.
      await page.route(/:\d+\/(api|identity|texts|clinic|remote-config)/, route => route.abort())
      await page.reload()
      await expect(page.getByTestId(firstScreens[edition])).toBeVisible()
    })
  })

test('a market, a language and a state lead to the welcome screen, which keeps them', async ({ page }) => {
  await page.goto('/')
  await page.getByTestId('enCountryItems').click()
  await expectAccessible(page.getByTestId('NYCountryRegion'))
  await page.getByTestId('NYCountryRegion').click()
  await expectAccessible(page.getByTestId('WelcomeScreen'))
  await expect(page.getByTestId('CountryPickerButton')).toHaveText(/United States/)

  await page.getByTestId('CountryPickerButton').click()
  await page.getByTestId('deCountryItems').click()
  await expect(page.getByText('Anmelden')).toBeVisible()
  // The reload shows that the language was stored and not just held in memory.
  await page.reload()
  await expect(page.getByText('Anmelden')).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE') // it is read aloud in German
})

test('a market stays chosen when its languages cannot be loaded, and can be pressed again', async ({ page }) => {
  // Only the first request fails, so the second press on the same market gets a real answer and
  // leads on.
  await page.route('**/market-languages', route => route.abort(), { times: 1 })
  await page.goto('/')
  await page.getByTestId('noCountryItems').click()
  await page.getByTestId('NetworkErrorDialog').getByTestId('TestDialogButtonPrimary').click()
  await page.getByTestId('noCountryItems').click()
  await page.getByTestId('ContinueButton').click()
  await expect(page.getByTestId('WelcomeScreen')).toBeVisible()
})

test('the next free time with a vet shows once there is one', async ({ page }) => {
  await page.route('**/slots/next?*', route => route.fulfill({ json: { next: null } }), { times: 1 })
  // Set up before the page opens, so that the emptied answer can't slip by. Without waiting for
  // its end, the check that no time is shown could pass simply because nothing had arrived yet.
  const answer = page.waitForResponse('**/slots/next?*')
  await page.goto('/')
  await page.getByTestId('ukCountryItems').click()
  await (await answer).finished()
  await expect(page.getByTestId('WelcomeScreen')).not.toContainText('Next video appointment')

  await page.reload()
  await expect(page.getByText(/^Next video appointment: \d/)).toBeVisible()
})
