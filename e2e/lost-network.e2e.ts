import { expect, test } from './journey'
import { loseNetwork } from './network'
import { shown } from './shown'

test.use({
  permissions: ['camera', 'microphone', 'notifications'],
  ownerHas: { animals: [{ name: 'Rex' }] },
})

test('a tab that is first opened offline says so, and comes with the network', async ({ page, owner: _owner }) => {
  await page.goto('/')
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  await loseNetwork(page)
  await page.getByTestId('TabNavigationItem_Animals').click()
  await expect(shown(page, 'ScreenRetry')).toBeVisible()
  await expect(page.getByText('You are offline').filter({ visible: true })).toBeVisible()
  await expect(page.getByTestId('TabNavigationItem_Home')).toBeVisible()
  await page.context().setOffline(false)
  await expect(shown(page, 'AnimalListFlatList')).toBeVisible()
})

test('who starts without a network stays signed in, and all comes by itself once the service answers', async ({
  page,
  clinic,
  owner: _owner,
}) => {
  const service = `${new URL(clinic).origin}/**`
  await page.route(service, route => route.abort())
  await page.goto('/')
  await page.getByTestId('NetworkErrorDialog').getByTestId('TestDialogButtonPrimary').click()
  await expect(page.getByTestId('HomeScreenRetry')).toBeVisible()

  await page.unroute(service) // the device takes no note of it
  await expect(page.getByTestId('ServiceCardListContainer')).toBeVisible()
})
