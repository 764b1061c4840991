import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import { shown } from './shown'

test.use({
  permissions: ['camera', 'microphone', 'notifications'],
  ownerHas: { animals: [{ name: 'Bella' }], appointments: [{ animal: 'Bella', startsInMinutes: 600 }] },
})

/** Where the focus stands: the screens and controls round it, from the inside out. */
const focusPath = (page: Page) =>
  page.evaluate(() => {
    const path: string[] = []
    for (let part = document.activeElement; part; part = part.parentElement)
      path.push(part.getAttribute('data-testid')!)
    return path.filter(Boolean)
  })

/** What the Tab key reaches on its way round the page. */
const reachedByTab = async (page: Page) => {
  const reached: string[] = []
  for (let presses = 0; presses < 25; presses++) {
    await page.keyboard.press('Tab')
    reached.push(...(await focusPath(page)))
  }
  return new Set(reached)
}

test('the button that opened a dialog is reached again, and the way back closes the dialog alone', async ({
  page,
  owner: _owner,
}) => {
  await page.goto('/services/1/826')
  const explain = shown(page, 'ServiceDetailsScreenHowItWorks')
  await expect(page.getByTestId('Veil').filter({ visible: true })).toHaveCount(0)
  await explain.focus()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(explain).toBeVisible()
  expect(await reachedByTab(page)).toContain('ServiceDetailsScreenHowItWorks')
})

test('what is hidden takes no focus', async ({ page, owner: _owner }) => {
  await page.goto('/')
  await expect(shown(page, 'BookedAnimal')).toBeVisible()
  await page.getByTestId('TabNavigationItem_Account').click()
  await expect(shown(page, 'AccountScreen')).toBeVisible()
  const reached = await reachedByTab(page)
  expect(reached).toContain('AccountScreen')
  expect(reached).not.toContain('HomeScreen')
})
