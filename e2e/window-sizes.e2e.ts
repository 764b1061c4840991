/*
 * Checks the layout in windows from 320 to 1440 pixels wide, some with letters at one and a half
 * times their size. The tests set the window size, open a screen, wait until its parts are drawn
 * and then compare their boxes or ask whether they lie in view. Letters have to be enlarged before
 * the page loads, while the window can also change afterwards. The booking test runs on its own
 * test object, which provides decide.
 */
import type { Locator, Page } from '@playwright/test'
import { openTimes, test as bookingTest } from './booking'
import { expect, test } from './journey'
import { openProfile } from './profile'
import { shown } from './shown'

const enlargeLetters = (page: Page) =>
  page.addInitScript(() => {
    // The script can run before the page has its root element, so the style is set when that
    // element is added. Setting it doesn't fire the observer again, because it watches only the
    // document's direct children. With the usual 16 pixels, 150% makes the root size 24.
    new MutationObserver(() => (document.documentElement.style.fontSize = '150%')).observe(document, {
      childList: true,
    })
  })

test('in a wide window rows and buttons stand in a column in its middle', async ({ page }) => {
  await page.setViewportSize({ width: 1440, height: 900 })
  await page.goto('/')
  // The order matters: a click on the country leads on to the join button.
  for (const testID of ['ukCountryItems', 'JoinUsButton']) {
    const control = page.getByTestId(testID)
    await control.waitFor()
    const { x, width } = (await control.boundingBox())!
    expect(width).toBeLessThanOrEqual(480)
    // Half of 1440 is 720, and with 0 digits toBeCloseTo allows a difference below 0.5.
    expect(x + width / 2).toBeCloseTo(720, 0)
    await control.click()
  }
})

test.describe('an owner with a pet', () => {
  test.use({ permissions: ['camera', 'microphone', 'notifications'], ownerHas: { animals: [{ name: 'Rex' }] } })

  test('finds tabs, arrows and buttons in a wide window above and below the content', async ({
    page,
    owner: _signedIn,
  }) => {
    await page.setViewportSize({ width: 1280, height: 800 })
    const placeOf = async (testID: string) => {
      const control = shown(page, testID)
      // boundingBox gives null for an element that isn't visible, so the control is awaited first.
      await control.waitFor()
      const { x, width } = (await control.boundingBox())!
      return { left: x, right: x + width }
    }

    await page.goto('/')
    // The window's middle is at 640, and 400 to 880 is a column of 480 around it.
    expect((await placeOf('TabNavigationItem_Home')).left).toBeGreaterThan(400)
    expect((await placeOf('TabNavigationItem_Account')).right).toBeLessThan(880)
    const number = (await shown(page, 'notificationIcon').boundingBox())! // of what is new about the pet
    // y grows downwards, so the number has to start below the upper edge of the tab bar.
    expect(number.y).toBeGreaterThan((await page.getByRole('tablist').boundingBox())!.y)

    await shown(page, 'ServiceCardContent-veterinary').click()
    expect((await placeOf('BackBtn')).left).toBeGreaterThan(400)
    expect(await placeOf('ServiceDetailsScreenBookButton')).toEqual(await placeOf('ServiceDetailsScreenPetName'))
  })
})

test.describe('an owner without a name', () => {
  test.use({ ownerHas: { firstName: '' } })

  test('has all buttons in view on a small phone with large letters, and is shown that more follows', async ({
    page,
    owner: _signedIn,
  }) => {
    await enlargeLetters(page)
    await page.setViewportSize({ width: 360, height: 640 })
    await page.goto('/')
    await page.getByTestId('FirstNameInput').fill('Ada')
    await page.getByTestId('LastNameInput').fill('Berg')
    await page.getByTestId('ContinueButton').click()

    // The locator is looked up anew at each check: one shade while the second step doesn't fit
    // into a height of 640, none once 900 shows it whole.
    const shade = page.getByTestId('Shade').filter({ visible: true })
    await expect(page.getByTestId('PrePermissionsAllowButton')).toBeInViewport({ ratio: 1 })
    await expect(page.getByTestId('PrePermissionsSkipButton')).toBeInViewport({ ratio: 1 })
    await expect(page.getByTestId('PrePermissionsStep-2')).not.toBeInViewport({ ratio: 1 })
    await expect(shade).toHaveCount(1)

    await page.setViewportSize({ width: 360, height: 900 })
    await expect(page.getByTestId('PrePermissionsStep-2')).toBeInViewport({ ratio: 1 })
    await expect(shade).toHaveCount(0)
  })
})

test.describe('an owner in Sweden', () => {
  test.use({ edition: 'quilmarSE', locale: 'sv-SE', ownerHas: { countryId: 752, animals: [{ name: 'Rex' }] } })

  test('reads a long name beside its price on the smallest phones', async ({ page, owner: _signedIn }) => {
    await page.setViewportSize({ width: 320, height: 568 })
    await page.goto('/')
    const card = page.getByTestId('ServiceCardContent-behavior_counseling')
    const price = (await card.getByTestId('PriceSectionText').boundingBox())!
    const name = (await card.getByTestId('ServiceCardTitle').boundingBox())!
    expect(name.x + name.width).toBeLessThan(price.x)
  })
})

bookingTest.describe('an owner in Germany', () => {
  bookingTest.use({ locale: 'de-DE', ownerHas: { countryId: 276, animals: [{ name: 'Rex' }] } })

  for (const { width, height, rows } of [
    { width: 390, height: 844, rows: 5 },
    { width: 320, height: 568, rows: 3 },
  ])
    bookingTest(`finds the times in even rows with large letters, ${width} points wide`, async ({ page, decide }) => {
      await enlargeLetters(page)
      await page.setViewportSize({ width, height })
      await openTimes(page, decide, 276)
      // nth counts from 0, so this waits for one more price than the rows that are measured, the
      // sixth when rows is 5.
      await expect(page.getByTestId('SlotListItemPrice').nth(rows)).toBeVisible()
      const places = await Promise.all(
        Array.from({ length: rows }, (_, row) => page.getByTestId(`SlotListItem-${row}`).boundingBox()),
      )
      // A set keeps equal heights once, so a size of 1 means that the measured rows are equally
      // high.
      expect(new Set(places.map(place => place!.height)).size).toBe(1)
      await expect(page.getByTestId(`SlotListItem-${rows - 1}`)).toBeInViewport({ ratio: 1 })
    })
})

test.describe('on the smallest phones with large letters', () => {
  test.use({ viewport: { width: 320, height: 568 }, locale: 'de-DE', permissions: ['camera', 'microphone'] })

  // In a window of 320, an edge beyond 300 reaches into the last 20 pixels. The result lists the
  // texts that do so, and a failed test names them. evaluateAll doesn't wait for elements, hence
  // the check for visibility first.
  const expectWithinMargin = async (part: Locator) => {
    await expect(part.first()).toBeVisible()
    const texts = part.locator('[dir=auto]')
    const cutOff = await texts.evaluateAll(all =>
      all.filter(text => text.getBoundingClientRect().right > 300).map(({ textContent }) => textContent),
    )
    expect(cutOff).toEqual([])
  }

  test.describe('Home', () => {
    test.use({ ownerHas: { countryId: 276, withPets: true } })

    test('tells all of a booking, and leads to all offers', async ({ page, owner: _signedIn }) => {
      await enlargeLetters(page)
      await page.goto('/')
      await expectWithinMargin(page.getByTestId('BookedAnimal'))
      await expectWithinMargin(page.getByTestId('SpecialOffersSeeAllButton'))
    })
  })

  test.describe('the health checks', () => {
    // The card is found by its German text below, which goes with the de-DE locale of the outer
    // group.
    const healthResults = [{ animal: 'Rex', tool: 'body_condition', result: 'healthy_weight', daysAgo: 20 }]
    test.use({ ownerHas: { countryId: 276, animals: [{ name: 'Rex' }], healthResults } })

    test('tell their results in full', async ({ page, owner: _signedIn }) => {
      await enlargeLetters(page)
      await openProfile(page)
      await shown(page, 'AnimalHealthAssessmentsSectionHeader').click()
      const list = shown(page, 'SeeAllHealthToolsScreen')
      await expectWithinMargin(list.getByTestId('HealthToolCard').filter({ hasText: 'Gesundes Gewicht' }))
    })
  })
})
