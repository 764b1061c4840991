/*
 * Follows the account screen as what the service says of a plan changes: none yet, one made, an
 * answer still on its way and one that fails. The first test has the service make the plan, the
 * second steps in between in the browser.
 */
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { holdAnswer } from './network'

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
  // The account was open before the plan existed; going Home and back brings it up to date without
  // a reload.
  await page.getByTestId('TabNavigationItem_Home').click()
  await page.getByTestId('TabNavigationItem_Account').click()
  await expectAccessible(page.getByTestId('SubscriptionRow'))
  await page.getByTestId('SubscriptionRow').click()
  await expect(page.getByTestId('SubscriptionScreen')).toContainText('$228')
  await expectAccessible(page.getByTestId('SubscriptionScreen'))
})

test('the account comes with the plan above its settings, and without one that fails', async ({
  page,
  owner: _owner,
}) => {
  const address = '**/payments/subscriptions'
  const plan = await holdAnswer(page, address)
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Account').click()
  // Until the request is known to be out, missing settings would prove nothing about waiting for
  // the plan.
  await plan.asked
  await expect(page.getByTestId('TermsOfServiceButton')).toHaveCount(0)
  await plan.give()
  await expect(page.getByTestId('TermsOfServiceButton')).toBeVisible()
  await expect(page.getByTestId('GetSubscriptionButton')).toBeVisible()

  // A route outlasts the goto, so the account loaded next meets the 500.
  await page.route(address, route => route.fulfill({ status: 500, json: {} }))
  await page.goto('/')
  await page.getByTestId('TabNavigationItem_Account').click()
  await expect(page.getByTestId('TermsOfServiceButton')).toBeVisible()
})
