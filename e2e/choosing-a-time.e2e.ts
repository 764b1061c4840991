/*
 * Chooses times for a consultation, and meets what may go wrong on the way: a time that is taken,
 * a hold that lapses, a day without times and a list that doesn't load. Most tests reach the list
 * through openTimes, while decide changes what the other side answers. Whether decide comes before
 * or after the list is shown matters, as that settles if the owner sees the change at once or runs
 * into it on a press. The last group starts from Home, where the owner's worry is asked first.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { openTimes, test } from './booking'
import { expect } from './journey'
import { pressTwice } from './press-twice'

/**
 * The label is read as it is drawn, so capitals may differ from the same time on another screen.
 */
const timeOf = (page: Page, row: number) => page.getByTestId(`SlotListItem-${row}-primary-label`).innerText()

test('an owner looks at another day, changes their mind, and books the second time that they chose', async ({
  page,
  decide,
}) => {
  await openTimes(page, decide)
  await expectAccessible(page.getByTestId('SlotListItemPrice').first())
  await page.getByRole('button', { name: 'Tomorrow' }).click()
  await expect(page.getByRole('button', { name: 'Tomorrow' })).toHaveAttribute('aria-pressed', 'true')
  await pressTwice(page.getByTestId('SlotListItem-0'))
  await expect(page.getByTestId('PayNowButton')).toBeVisible()

  await page.goBack()
  // The time is read before its row is pressed, because the list is left with that press.
  const time = await timeOf(page, 2)
  await page.getByTestId('SlotListItem-2').click()
  // Row 2 must have replaced row 0, which was chosen and held before going back.
  await expect(page.getByTestId('BookingDetailsScreenID')).toContainText(time, { ignoreCase: true })
  await page.getByTestId('PromoCodeInput').fill('free')
  await page.getByTestId('ApplyPromoCodeButton').click()
  await pressTwice(page.getByTestId('CompleteBookingButton'))
  await expect(page.getByTestId('TimeBookedDialog')).toBeVisible()
})

test('a time that someone else took, and one whose hold has lapsed, leave the choice of another', async ({
  page,
  decide,
}) => {
  await openTimes(page, decide)
  await expect(page.getByTestId('SlotListItem-0')).toBeVisible()
  // The times run out after the list was drawn, so the owner presses one that still looks free.
  await decide('times', { what: 'all' })
  await page.getByTestId('SlotListItem-0').click()
  await expectAccessible(page.getByTestId('SelectAnotherSlotDialog'))
  await page.getByTestId('GotItButton').click()
  // Times are back before the next choice, which would otherwise meet the same dialog.
  await decide('times', { what: 'usual' })

  await page.getByTestId('SlotListItem-1').click()
  await expect(page.getByTestId('PayNowButton')).toBeVisible()
  // The hold ends while the payment is still to be started, so the press on the button is what
  // finds out.
  await decide('end-holds')
  await page.getByTestId('PayNowButton').click()
  await expectAccessible(page.getByTestId('ReservationExpiredDialog'))
  await page.getByTestId('GotItButton').click()
  await page.getByTestId('SlotListItem-1').click()
  await expect(page.getByTestId('PayNowButton')).toBeVisible()
})

test('without a time today the next day that has one is a press away; without any it goes back to "Home"', async ({
  page,
  decide,
}) => {
  // Set before the list is opened: the dialog about today belongs to its first loading.
  await decide('times', { what: 'today' })
  await openTimes(page, decide)
  await expectAccessible(page.getByTestId('NoSlotAvailableTodayDialog'))
  await page.getByTestId('GoToNextAvailableTimeDialogButton').click()
  await expect(page.getByTestId('SlotListItem-0')).toBeVisible()

  await decide('times', { what: 'all' })
  // Going back and sending the description again loads the times anew, now with none on any day.
  await page.goBack()
  await page.getByTestId('CaseInformationButton').click()
  await expectAccessible(page.getByTestId('NoSlotAvailableDialog'))
  await page.getByTestId('NoSlotAvailableDialogButton').click()
  await expect(page.getByTestId('HomeScreen')).toBeVisible()
})

test('times that could not be loaded are asked for again', async ({ page, decide }) => {
  // One failure is ordered, which the first loading uses up; the retry is answered as usual.
  await decide('failures', { kind: '422', path: '/api/v2/slots', times: 1 })
  await openTimes(page, decide)
  await expectAccessible(page.getByTestId('SlotListRetry'))
  await page.getByTestId('SlotListRetry').click()
  await expect(page.getByTestId('SlotListItem-0')).toBeVisible()
})

test('while a promo code is looked up, what stands below the price keeps its place', async ({ page, decide }) => {
  await openTimes(page, decide)
  await page.getByTestId('SlotListItem-0').click()
  await page.getByTestId('PromoCodeInput').fill('half')
  await expect(page.getByTestId('PayNowButton')).toBeVisible()
  const notice = page.getByTestId('BookedSlotDetailsPrescriptionInformation')
  // The place is measured before the code is looked up, and compared while the spinner turns. A
  // spinner that added even a line of height would move the notice.
  const place = await notice.boundingBox()
  let answer = () => {}
  // A promise runs its function at once, so answer has become the one that resolves it before the
  // route is set.
  const isAnswered = new Promise<void>(resolve => (answer = resolve))
  // The price is asked for but stays unanswered until answer is called, which keeps the spinner in
  // view for as long as the measuring takes.
  await page.route('**/api/v2/payments/price?**', async route => {
    await isAnswered
    await route.continue()
  })
  await page.getByTestId('ApplyPromoCodeButton').click()
  await expect(page.getByTestId('PromoCodeLoadingSpinner')).toBeVisible()
  expect(await notice.boundingBox()).toEqual(place)
  answer()
  await expect(page.getByTestId('BookingCostItemTotal')).toContainText('£14.40')
})

test.describe('grelland', () => {
  test.use({ edition: 'grelland', ownerHas: { animals: [{ name: 'Bella', insurer: 'Grelland' }] } })

  test('a time that the insurer pays is booked, up to the tab "Home"', async ({ page, decide }) => {
    // Turns off the questions of the journey, as openTimes does, which this group can't use
    // because it begins on Home.
    await decide('journeys', { next: 'none' })
    await page.goto('/')
    await pressTwice(page.getByTestId('ServiceCardContent-veterinary'))
    await expectAccessible(page.getByTestId('SelectableQuestionsAreaOfConcern'))
    await pressTwice(page.getByText('Limping or pain'))
    await page.getByTestId('CaseInformationDescription').fill('She limps.')
    await pressTwice(page.getByTestId('CaseInformationButton'))
    await pressTwice(page.getByTestId('SlotListItem-0'))
    await pressTwice(page.getByTestId('CompleteBookingButton'))
    await expect(page.getByTestId('TimeBookedDialog')).toBeVisible()
    await pressTwice(page.getByTestId('GotItButton'))
    await expect(page.getByTestId('HomeScreen')).toBeVisible()
  })
  test('what worries the owner decides who helps: a change of mind leads from a vet to the vet team', async ({
    page,
    decide,
  }) => {
    await decide('journeys', { next: 'none' })
    await page.goto('/')
    await page.getByTestId('ServiceCardContent-veterinary').click()
    await page.getByText('Limping or pain').click()
    await page.getByTestId('CaseInformationDescription').fill('She limps.')
    await page.getByTestId('CaseInformationButton').click()
    await expect(page.getByTestId('SlotListItem-0')).toBeVisible()
    await page.goBack()
    // The description is kept on the way back, but the list of times is gone and can't be mistaken
    // for the next outcome.
    await expect(page.getByTestId('CaseInformationDescription')).toHaveValue('She limps.')
    await expect(page.getByTestId('SlotListItem-0')).toHaveCount(0)
    // A second step back, from the description to the question about the worry.
    await page.goBack()
    await page.getByText('Something else').click()
    await page.getByTestId('CaseInformationDescription').fill('She is thirsty.')
    await page.getByTestId('CaseInformationButton').click()
    await page.getByTestId('ConnectWithOurVetTeamButton').click()
    // The same path as before now ends with the vet team, so the new worry counted and not the
    // first one.
    await expect(page.getByTestId('PreparationInstructionsContainer')).toBeVisible()
  })
})
