/*
 * Checks that the shop tab opens a signed-in popup and leaves the application at Home.
 */
import { expect, test } from './journey'

test.use({ edition: 'quilmarSE' })

test('the shop opens in the browser, where the owner is signed in, and the tab stays', async ({
  page,
  owner: _owner,
}) => {
  await page.goto('/')
  // Awaited after the press but set up before it; a later listener could miss the popup.
  const opened = page.waitForEvent('popup')
  await page.getByTestId('TabNavigationItem_Shop').click()
  const shop = await opened
  await expect(shop.getByText(/^Welcome, /)).toBeVisible()
  expect(shop.url()).toMatch(/\/sv\/butik\?utm_source=app&utm_medium=nav_bar&utm_campaign=.+&stt=.+\..+\..+/)
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})
