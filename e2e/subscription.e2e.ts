import { expectAccessible } from './accessibility'
import { expect, test } from './journey'

test.use({ ownerHas: { countryId: 840, firstName: 'Kim', lastName: 'Lake', animals: [{ name: 'Bella' }] } })

test('owners in the United States see the way to a plan, and their plan once they have one', async ({
  page,
  request,
  clinic,
  owner,
}) => {
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Account').click()
  await page.getByTestId('GetSubscriptionButton').click()
  await expect(
    page
      .getByTestId('GetSubscriptionScreen')
      .contentFrame()
      .getByText(/subscription-select/),
  ).toBeVisible()
  await page.goBack()

  await request.post(`${clinic}/subscription`, { data: { owner: owner.token } })
  await page.getByTestId('TabNavigationItem_Home').click()
  await page.getByTestId('TabNavigationItem_Account').click()
  await expectAccessible(page.getByTestId('SubscriptionRow'))
  await page.getByTestId('SubscriptionRow').click()
  await expect(page.getByTestId('SubscriptionScreen')).toContainText('$228')
  await expectAccessible(page.getByTestId('SubscriptionScreen'))
})
