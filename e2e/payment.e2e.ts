/*
 * Takes a booking from the held time to the end of its payment, and disturbs it on the way with
 * refused codes and cards, a lapsed hold, lost connections and news that comes late or not at all.
 * Tests reach the held time with holdTime, work inside the checkout's frame through checkoutOf,
 * and mostly end at the dialog that expectBooked waits for. Where the service is to behave
 * unusually, decide tells it so before the step that is to meet it.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { openTimes, test, type Booking } from './booking'
import { expect } from './journey'
import { loseNetwork } from './network'
import { pressTwice } from './press-twice'
import { shown } from './shown'

/** From a service to the time that is held. */
const holdTime = async (page: Page, decide: Booking['decide'], countryId = 826) => {
  await openTimes(page, decide, countryId)
  await page.getByTestId('SlotListItem-0').click()
}

const applyCode = async (page: Page, code: string) => {
  await page.getByTestId('PromoCodeInput').fill(code)
  await page.getByTestId('ApplyPromoCodeButton').click()
}

/**
 * The locator looks up the frame anew at each use, so it may be made before the checkout is there,
 * and still fits after the checkout has been closed and opened again.
 */
const checkoutOf = (page: Page) => page.getByTestId('SingleConsultationWebView').contentFrame()

/**
 * The dialog must be up before the network returns, which shows that the loss was noticed. The
 * network is back before the press, so whatever the press starts can get through.
 */
const closeOfflineDialog = async (page: Page) => {
  await expect(page.getByRole('dialog')).toHaveText(/You are offline/)
  await page.context().setOffline(false)
  await page.getByTestId('TestDialogButtonPrimary').click()
}

const expectBooked = (page: Page) => expect(page.getByTestId('TimeBookedDialog')).toBeVisible()

test('a promo code is refused, applied and removed; the time is paid, up to the tab "Home"', async ({
  page,
  decide,
}) => {
  await holdTime(page, decide)
  await expectAccessible(page.getByTestId('PayNowButton'))
  const total = page.getByTestId('BookingCostItemTotal')
  await expect(total).toContainText('£28.80')

  await applyCode(page, 'nothing')
  await expectAccessible(page.getByTestId('PromoCodeError'))
  await applyCode(page, 'half')
  await expect(total).toContainText('£14.40')
  await expectAccessible(page.getByTestId('AppliedPromoContainer'))
  // Removing the code must bring back the full £28.80. Applied again, it halves that to the £14.40
  // that the checkout has to ask for further down.
  await page.getByTestId('RemovePromoCodeButton').click()
  await page.getByTestId('RemovePromoCodeDialogConfirmButton').click()
  await expect(total).toContainText('£28.80')
  await applyCode(page, 'half')
  await expect(total).toContainText('£14.40')

  await pressTwice(page.getByTestId('PayNowButton'))
  // Leaving the checkout unpaid must keep both the hold and the discount, since the same button
  // has to open it again at £14.40.
  await checkoutOf(page).getByTestId('BackToBooking').click()
  await page.getByTestId('PayNowButton').click()
  await expectAccessible(checkoutOf(page).getByRole('heading', { name: '£14.40' }))
  await pressTwice(checkoutOf(page).getByTestId('PayButton'))
  await expectBooked(page)
  await pressTwice(page.getByTestId('GotItButton'))
  await pressTwice(page.getByTestId('SkipButton'))
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('a card that is refused leads back to the booking, which another one pays', async ({ page, decide }) => {
  await holdTime(page, decide)
  await page.getByTestId('PayNowButton').click()
  await checkoutOf(page).getByLabel('Card number').fill('4000 0000 0000 0002')
  await checkoutOf(page).getByTestId('PayButton').click()
  await expectAccessible(page.getByTestId('ErrorDialog'))
  await page.getByTestId('ErrorDialogGoBackButton').click()
  // No card number is typed this time, so the checkout has to open without the refused one.
  await page.getByTestId('PayNowButton').click()
  await checkoutOf(page).getByTestId('PayButton').click()
  await expectBooked(page)
})

test('a hold that lapses during the payment leads back to the choice of a time', async ({ page, decide }) => {
  await holdTime(page, decide)
  await page.getByTestId('PayNowButton').click()
  // The holds may end only once the checkout is up, or the lapse would be met before the payment
  // and not during it.
  await expect(checkoutOf(page).getByTestId('PayButton')).toBeVisible()
  await decide('end-holds')
  await expectAccessible(page.getByTestId('ReservationExpiredDialog'))
  await page.getByTestId('gotItButton').click()
  await page.getByTestId('SlotListItem-1').click()
  await expect(page.getByTestId('PayNowButton')).toBeVisible()
})

test('a connection that is lost at "Pay now" and during the payment costs nothing', async ({ page, decide }) => {
  await holdTime(page, decide)
  await expect(page.getByTestId('PayNowButton')).toBeVisible()
  await loseNetwork(page)
  await page.getByTestId('PayNowButton').click()
  await closeOfflineDialog(page)
  await page.getByTestId('PayNowButton').click()

  const payButton = checkoutOf(page).getByTestId('PayButton')
  await expect(payButton).toBeVisible()
  await loseNetwork(page)
  await page.waitForTimeout(11_000) // longer than the time between two looks at the hold
  // This check passes as soon as no dialog is there, so it means something only after the wait.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await payButton.click()
  await expectAccessible(page.getByTestId('CheckoutPageRetry'))
  await page.context().setOffline(false)
  // The retry button is looked up in the application's page, outside the frame. After it,
  // payButton finds the button in the checkout as it was loaded again.
  await page.getByTestId('CheckoutPageRetry').click()
  await payButton.click()
  await expectBooked(page)
})

test('a payment of which the application isn’t told is found out, by "Pay now" and by the choice of another time', async ({
  page,
  decide,
}) => {
  // Set once for two payments: payUntold runs twice and waits for the status each time.
  await decide('payments', { next: 'untold' })
  const payUntold = async () => {
    await holdTime(page, decide)
    await page.getByTestId('PayNowButton').click()
    await checkoutOf(page).getByTestId('PayButton').click()
    // The status has to show before the checkout is cancelled; otherwise the payment could be
    // broken off before it went through.
    await expect(checkoutOf(page).getByRole('status')).toBeVisible()
    await page.getByTestId('CancelButton').click()
  }
  await payUntold()
  // No press on the checkout's own button follows: the application must find the earlier payment
  // and not ask for a second one.
  await page.getByTestId('PayNowButton').click()
  await expectBooked(page)

  await payUntold()
  // The other way leads through the list of times: choosing the third one must end in the booking
  // already paid, not in a new hold.
  await shown(page, 'BackBtn').click()
  await page.getByTestId('SlotListItem-2').click()
  await expectBooked(page)
})

test('a payment that the service books late shows on Home by itself', async ({ page, decide }) => {
  await decide('payments', { next: 'late' })
  await holdTime(page, decide)
  await page.getByTestId('PayNowButton').click()
  await checkoutOf(page).getByTestId('PayButton').click()
  await page.getByTestId('GotItButton').click()
  await page.getByTestId('SkipButton').click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
  // Nothing is reloaded or pressed here, so Home has to learn of the booking by itself, for which
  // it gets up to 20 seconds.
  await expect(page.getByTestId('BookedAnimal')).toBeVisible({ timeout: 20_000 })
})

test('while a booking is confirmed no other time takes its place', async ({ page, decide }) => {
  await holdTime(page, decide)
  await page.getByTestId('PromoCodeInput').fill('free')
  await page.getByTestId('ApplyPromoCodeButton').click()
  // One POST is held up for three seconds, which lets goBack come while the booking is still under
  // way. It has to be arranged before the button is pressed.
  await decide('failures', { kind: 'slow', seconds: 3, method: 'POST', path: '/api/v2/appointments/*', times: 1 })
  await page.getByTestId('CompleteBookingButton').click()
  await page.goBack()
  // Going back must leave the booking's details on the screen while the answer is awaited.
  await expect(page.getByTestId('BookingDetailsScreenID')).toBeVisible()
  await expectBooked(page)
})

test('a connection that is lost at "Complete booking" books once it is back', async ({ page, decide }) => {
  await holdTime(page, decide)
  await expect(page.getByTestId('PayNowButton')).toBeVisible()
  await applyCode(page, 'free')
  // The code has to be accepted while there is still a network, so the connection is cut only
  // after this button has replaced the one to pay.
  await expect(page.getByTestId('CompleteBookingButton')).toBeVisible()
  await loseNetwork(page)
  await page.getByTestId('CompleteBookingButton').click()
  await closeOfflineDialog(page)
  // The test doesn't count on the application repeating the press made offline; it presses again
  // once the network is back.
  await pressTwice(page.getByTestId('CompleteBookingButton'))
  await expectBooked(page)
})

test.describe('wenlo', () => {
  test.use({ edition: 'wenlo', ownerHas: { countryId: 124, animals: [{ name: 'Bella' }] } })

  test('a price is told with its taxes, and paid', async ({ page, decide }) => {
    // The country matches the owner's countryId above; without it holdTime would pass on 826.
    await holdTime(page, decide, 124)
    await expectAccessible(page.getByTestId('PayNowButton'))
    // The tax is 13% of $48.00, which is $6.24, and makes $54.24 in all. The end of the pattern
    // demands that this total stands last.
    await expect(page.getByTestId('PriceItemsContainer')).toHaveText(/\$48\.00.*\$48\.00HST \(13%\)\$6\.24.*\$54\.24$/)
    await page.getByTestId('PayNowButton').click()
    await expectAccessible(checkoutOf(page).getByRole('heading', { name: '$54.24' }))
    await checkoutOf(page).getByTestId('PayButton').click()
    await expectBooked(page)
  })
})
