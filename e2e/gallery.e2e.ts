/*
 * Examines the components on the gallery page: their roles and names in each edition, their use by
 * keyboard, and their layout with enlarged letters. The tests open the page through one helper,
 * which stretches the window to the height of the content. What they measure is therefore laid out
 * on the screen and not waiting below its edge.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './journey'

const openGallery = async (page: Page) => {
  await page.goto('/gallery')
  const gallery = page.getByTestId('UiGallery')
  // As high as all that is in it: what has to be scrolled to is not looked at.
  await page.setViewportSize({ width: 390, height: await gallery.evaluate(({ scrollHeight }) => scrollHeight) })
  return gallery
}

for (const edition of ['quilmar', 'quilmarSE', 'grelland', 'wenlo', 'rozozedoz'] as const)
  test.describe(edition, () => {
    test.use({ edition })

    test('every component can be read, and has a role and a name', async ({ page }) => {
      await page.emulateMedia({ reducedMotion: 'reduce' })
      await expectAccessible(await openGallery(page))

      // The dialogs are looked at in a window of ordinary height again, not in the stretched one.
      // Each is closed before the next is opened, so that only one matches the role.
      await page.setViewportSize({ width: 390, height: 844 })
      for (const dialog of ['Confirmation', 'Long words and three buttons']) {
        await page.getByTestId(`Open ${dialog}`).click()
        await expectAccessible(page.getByRole('dialog'), '[role=dialog]')
        await page.getByRole('button', { name: 'Close', exact: true }).click()
      }
    })
  })

test('dates, choices, ticks and pictures need no pointer', async ({ page }) => {
  await openGallery(page)

  const birthDate = page.getByTestId('BirthDate')
  await birthDate.focus()
  // The digits go in as month, day and year: 12, 20 and 2022 become 20 December 2022.
  await page.keyboard.type('1220')
  await expect(birthDate).toHaveCSS('opacity', '1') // so that its digits are seen
  await page.keyboard.type('2022')
  await expect(page.getByTestId('Gallery-SelectBoxDatePicker').getByText('20 December 2022').first()).toBeVisible()

  const choice = page.getByTestId('Gallery-ListItemSelect')
  await choice.getByTestId('PickerSelect').focus()
  await page.keyboard.press('ArrowUp')
  await expect(choice.getByText('lb', { exact: true }).first()).toBeVisible()

  const tick = page.getByTestId('Checkbox')
  await tick.focus()
  await page.keyboard.press('Space')
  await expect(tick).toBeChecked()

  const picture = page.getByTestId('Gallery-ZoomableImage').getByRole('group').first()
  await picture.focus()
  await page.keyboard.press('+')
  // Content one and a half times as wide as its box means one step of zoom: 450 in a box of 300
  // gives 1.5. The precision of 1 allows a difference of less than 0.05.
  await expect.poll(() => picture.evaluate(box => box.scrollWidth / box.clientWidth)).toBeCloseTo(1.5, 1)
})

test('large letters and long words stay on the screen', async ({ page }) => {
  // Runs ahead of the page's own scripts, so the root element may not exist yet. The observer sets
  // the size once the element is added, and the optional chaining covers a call without one.
  await page.addInitScript(() => {
    const enlarge = () => document.documentElement?.style.setProperty('font-size', '150%')
    new MutationObserver(enlarge).observe(document, { childList: true }) // there is no page yet
  })
  const gallery = await openGallery(page)

  const cutOff = await gallery.evaluate(({ clientWidth, ownerDocument }) =>
    [...ownerDocument.querySelectorAll('[dir=auto]')]
      .filter(text => !text.closest('[data-testid=CardRow]')) // it scrolls sideways
      .filter(text => {
        const { left, right } = text.getBoundingClientRect()
        // A text is reported if it passes either edge of the gallery or is wider than its own box.
        // One pixel is allowed for rounding, and an ellipsis counts as shortened on purpose.
        return (
          left < 0 ||
          right > clientWidth ||
          (text.scrollWidth > text.clientWidth + 1 && getComputedStyle(text).textOverflow !== 'ellipsis')
        )
      })
      .map(text => text.textContent),
  )
  // Comparing the texts themselves, not their number, makes a failure name what was cut off.
  expect(cutOff).toEqual([])
})
