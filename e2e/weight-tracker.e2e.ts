/*
 * Follows a pet's weight from the owner's entry to the chart and the profile, through updates,
 * reminders, failed requests, pounds and the steps for a new pet. Tests start from the records
 * that ownerHas describes and work through the page; small helpers enter a weight or close an
 * error dialog, and the test checks what came of it. A group that sets its own ownerHas replaces
 * the file's value as a whole, so it names its animals again if it needs them.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'
import { loseNetwork } from './network'
import { openProfile } from './profile'
import { shown } from './shown'

/** How a request can fail, and what the owner is told then. */
const failures = [
  ['422', 'Server unreachable'],
  ['500', 'Server unreachable'],
  ['offline', 'You are offline'],
] as const

test.use({
  permissions: ['camera', 'microphone', 'notifications'],
  ownerHas: { animals: [{ name: 'Rex', type: 'dog' }] },
})

/**
 * Doesn't wait for an outcome, so callers check their own: an error for 0, a logged weight for
 * 12,5.
 */
const logWeight = async (page: Page, weight: string) => {
  await shown(page, 'AnimalWeightInput').fill(weight)
  await shown(page, 'AnimalWeightButton').click()
}

/**
 * Waits until the dialog is gone, because the next failure may show the same words: 422 and 500
 * both say "Server unreachable", and the old dialog would pass for the new one.
 */
const closeDialog = async (page: Page, text: string) => {
  await expect(page.getByRole('dialog').last()).toContainText(text)
  await page.getByRole('dialog').last().getByRole('button').click()
  await expect(page.getByTestId('TestDialog')).toHaveCount(0)
}

test('an owner logs a first weight, updates it and chooses a reminder', async ({ page, owner: _owner }) => {
  await openProfile(page)
  await shown(page, 'HealthToolRow-weight_tracker').click()
  const weight = shown(page, 'AnimalWeightLastRecordedWeight')
  await expect(shown(page, 'AnimalWeightInput')).toBeFocused()
  await expectAccessible(shown(page, 'AnimalWeightTrackerScreen'))
  await logWeight(page, '0')
  await expect(page.getByRole('alert')).toHaveText('Please enter a valid weight')
  await logWeight(page, '12,5')
  await expect(page.getByText('Weight logged')).toBeVisible()
  await expect(weight).toHaveText('12.50 kg')
  await expect(page.getByText('Weight logged')).toHaveCount(0)
  await expectAccessible(shown(page, 'AnimalWeightTrackerScreen'))

  await shown(page, 'InputEditButton').click()
  await logWeight(page, '13')
  await expect(weight).toHaveText('13.00 kg')
  await expect(page.getByText('Weight logged')).toHaveCount(0)

  await shown(page, 'SetReminderButton').click()
  const reminder = shown(page, 'ReminderOption_six-months')
  await expectAccessible(reminder)
  await reminder.click()
  await expect(reminder).toHaveCount(0)
  await expect(shown(page, 'AnimalWeightInfoText')).toContainText('after 6 months')
  // The sheet is opened again to see that the choice was kept. A locator is looked up anew at each
  // use, so this one outlives the closed sheet.
  await shown(page, 'SetReminderButton').click()
  await expect(reminder).toBeChecked()
  await page.keyboard.press('Escape')

  await openProfile(page)
  await expect(shown(page, 'HealthToolRow-weight_tracker')).toContainText('13 kg')
})

test('what an owner enters outlives a service that refuses, fails or can’t be reached', async ({
  page,
  failOnce,
  petId,
}) => {
  const tracker = `/api/v2/animal-health/${await petId()}/tools/weight_tracker`
  await openProfile(page)
  await expect(shown(page, 'HealthToolRow-weight_tracker')).toBeVisible()
  // Set up after the profile has appeared and before the tracker opens, so the failure meets the
  // tracker's request for its history.
  await failOnce('422', 'GET', `${tracker}/results`)
  await shown(page, 'HealthToolRow-weight_tracker').click()
  const field = shown(page, 'AnimalWeightInput')
  // Typed while the history is missing. The field isn't filled again in this test, so each later
  // attempt sends the text that survived.
  await field.fill('12.5')
  await expectAccessible(shown(page, 'WeightHistoryRetry'))
  await shown(page, 'WeightHistoryRetry').click()
  await expect(shown(page, 'WeightHistoryRetry')).toHaveCount(0)
  for (const [kind, told] of failures) {
    await failOnce(kind, 'POST', tracker)
    await shown(page, 'AnimalWeightButton').click()
    await closeDialog(page, told)
    await expect(field).toHaveValue('12.5')
  }
  await loseNetwork(page)
  await shown(page, 'AnimalWeightButton').click()
  await closeDialog(page, 'You are offline')
  await page.context().setOffline(false)
  await shown(page, 'AnimalWeightButton').click()
  await expect(shown(page, 'AnimalWeightLastRecordedWeight')).toHaveText('12.50 kg')
  await expect(page.getByText('Weight logged')).toHaveCount(0)

  await shown(page, 'SetReminderButton').click()
  for (const [kind, told] of failures) {
    await failOnce(kind, 'PUT', `${tracker}/interval`)
    await shown(page, 'ReminderOption_one-year').click()
    await closeDialog(page, told)
    // After the failed request the earlier option is the checked one, and the sheet is still open
    // for the next round.
    await expect(shown(page, 'ReminderOption_one-month')).toBeChecked()
  }
  await shown(page, 'ReminderOption_one-year').click()
  await expect(shown(page, 'AnimalWeightInfoText')).toContainText('after 1 year')
})

test.describe('a pet that has been weighed every week for ten years', () => {
  // One record a week, oldest first: week 0 is 3633 days ago with 12000 grams, week 519 is today
  // with 12519.
  const healthResults = Array.from({ length: 520 }, (_, week) => ({
    animal: 'Rex',
    tool: 'weight_tracker',
    result: String(12_000 + week),
    daysAgo: 7 * (519 - week),
  }))
  test.use({ ownerHas: { animals: [{ name: 'Rex', type: 'dog' }], healthResults } })

  test('each range opens on its last page, older ones lie to the left, and a finger reads the weights', async ({
    page,
    owner: _owner,
  }) => {
    await openProfile(page)
    await shown(page, 'HealthToolRow-weight_tracker').click()
    await expect(shown(page, 'CartesianChart')).toContainText(String(new Date().getFullYear() - 5))
    for (const range of ['year', 'quarter', 'month']) {
      await shown(page, `ChartRange_${range}`).click()
      const pages = page.getByTestId(`ChartPages_${range}`)
      // Counts page widths from the left edge of the view to the end. With four pages of 300 the
      // full width is 1200: at scrollLeft 900 this gives 300 / 300 = 1, and one page further left
      // 600 / 300 = 2.
      const fromEnd = () =>
        pages.evaluate(({ scrollLeft, scrollWidth, clientWidth }) => (scrollWidth - scrollLeft) / clientWidth)
      await expect.poll(fromEnd).toBe(1)
      // The scroll must end on a whole page, not where 200 pixels lead; polling waits for the
      // smooth movement to settle at exactly 2.
      await pages.evaluate(element => element.scrollBy({ left: -200, behavior: 'smooth' }))
      await expect.poll(fromEnd).toBe(2)
    }

    await shown(page, 'ChartRange_allTime').click()
    await expect(shown(page, 'ChartRange_allTime')).toHaveAttribute('aria-pressed', 'true')
    // The button stays down while the mouse moves from the newest weights at the right, up to
    // 12519 grams and so 12.5 kg, to the oldest at the left, from 12000 grams. Letting go removes
    // the reading.
    await page.mouse.move(340, 200)
    await page.mouse.down()
    await expect(page.getByText('avg. 12.5 kg')).toBeVisible()
    await page.mouse.move(20, 200)
    await expect(page.getByText('avg. 12.0 kg')).toBeVisible()
    await page.mouse.up()
    await expect(page.getByText('avg.')).toHaveCount(0)
  })
})

test.describe('in the United States', () => {
  test.use({
    locale: 'en-US',
    ownerHas: { countryId: 840, animals: [{ name: 'Rex', type: 'dog', weightInGrams: 9072 }] },
  })

  test('a pet has no tracker, and is weighed in pounds', async ({ page, owner: _owner }) => {
    await openProfile(page)
    await expect(shown(page, 'HealthToolRow-body_condition')).toBeVisible()
    // The row of another tool is visible by now, so an absent tracker isn't just a list that has
    // yet to load.
    await expect(page.getByTestId('HealthToolRow-weight_tracker')).toHaveCount(0)
    await shown(page, 'EditBasicInformationHeader').click()
    await shown(page, 'editAnimalScreen').getByRole('button', { name: 'Weight' }).click()
    // 9072 grams at 453.592 grams to the pound are 20.0003 pounds, shown as 20.00.
    await expect(shown(page, 'AnimalWeightInput')).toHaveValue('20.00')
    await shown(page, 'AnimalWeightInput').fill('25')
    await shown(page, 'SaveAnimalWeightButton').click()
    await expect(shown(page, 'editAnimalScreen')).toContainText('25 lb')
  })
})

test.describe('the weight of a new pet, above the keyboard', () => {
  test.use({ locale: 'de-DE', viewport: { width: 390, height: 508 }, ownerHas: { countryId: 276 } })

  const openStep = async (page: Page) => {
    await page.goto('/')
    await page.getByTestId('TabNavigationItem_Animals').click()
    await shown(page, 'AddAnimalButton').click()
    await shown(page, 'AnimalTypesScreen').getByText('Katze', { exact: true }).click()
    await shown(page, 'AnimalNameInput').fill('Misse')
    await page.keyboard.press('Enter')
    await shown(page, 'noButton').click()
    await shown(page, 'AnimalBreedFuzzySearchUnknownButton').click()
    await shown(page, 'AnimalBreedFuzzySearchContinueButton').click()
    await shown(page, 'AnimalGenderScreen').getByText('Weiblich', { exact: true }).click()
    await shown(page, 'AnimalNeuteredScreen').getByText('Ja', { exact: true }).click()
    await expect(shown(page, 'DobTextInput_dd')).toBeFocused()
    // Keys go to whatever has the focus, so the day field must have it first. The eight digits are
    // typed in one go, 03, 04 and 2022, and the focus has to move on by itself between the fields.
    await page.keyboard.type('03042022', { delay: 100 })
    await shown(page, 'DateOfBirthNextButton').click()
    await expect(shown(page, 'AnimalWeightInput')).toBeFocused()
  }

  test('is logged', async ({ page, owner: _owner }) => {
    await openStep(page)
    await expectAccessible(shown(page, 'AnimalWeightTrackerScreen'))
    // A ratio of 1 asks for the whole button, so neither may be cut off in the 508 pixels of
    // height.
    await expect(shown(page, 'AnimalWeightButton')).toBeInViewport({ ratio: 1 })
    await expect(shown(page, 'AnimalWeightButtonSkip')).toBeInViewport({ ratio: 1 })
    await logWeight(page, '4,2')
    await expect(shown(page, 'AnimalMultipleParentsScreen')).toBeVisible()
    await openProfile(page)
    await expect(shown(page, 'HealthToolRow-weight_tracker')).toContainText('4.2 kg')
  })

  test('is skipped', async ({ page, owner: _owner }) => {
    await openStep(page)
    await shown(page, 'AnimalWeightButtonSkip').click()
    await expect(shown(page, 'AnimalMultipleParentsScreen')).toBeVisible()
  })
})
